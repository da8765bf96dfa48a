/** As long as real terms are. */
export const insuranceTerms = `1. Who we are
Payung Insurance covers your car. Zavito passes your application on and keeps you informed about it.

2. What is covered
Damage to your car by accident, fire, flood, falling objects and theft. Damage and injuries that you cause to others, as required by law. Windscreens are covered once a year without any effect on your no-claim discount.

3. What is not covered
Wear and tear, damage caused on purpose, races, driving without a valid licence, and driving under the influence of alcohol or drugs. Parts that were added to the car are covered only when they are listed in the policy.

4. When cover begins
Cover begins at midnight on the day after your payment has been received, and lasts twelve months. You may drive only once you have received your cover note.

5. Road tax
We renew your road tax together with the insurance. Fines that are still open must be paid first. We tell you when there are any.

6. What we need from you
Everything that you write in the application must be true and complete. Tell us within fourteen days when you move, sell the car or change how you use it. Otherwise we may pay less after an accident, or nothing.

7. After an accident
Call our hotline before the car is moved, unless it is in the way of others. Take photos of all cars and of the place. Report the accident to the police within 24 hours. Have the car repaired only in a workshop that we have agreed to.

8. Your excess
You pay the first RM 400 of each repair. For drivers below 21 years, and for those who have held their licence for less than two years, it is RM 800.

9. Help on the road
A tow to the nearest workshop is free up to 150 km and twice a year. A flat battery, a flat tyre and an empty tank are taken care of on the spot.

10. Ending the policy
You may end the policy at any time. We refund the unused months, less a fee of RM 25, when nothing has been claimed.

11. Your data
We use your data to price and handle your policy. We share it with workshops, the road transport authorities and other insurers as far as this is needed, and delete it seven years after the policy has ended.

12. Complaints
Write to us first: we answer within fourteen days. If we cannot agree, you may turn to the ombudsman for financial services free of charge.`;
