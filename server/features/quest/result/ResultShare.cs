/*
 * Brings prepared accounts close to their next reward, by topping up or using up what they have.
 */
using Duzoru.Data.Mst;
using Server.Quest;

namespace Server.QuestResults;

/// The prepared coaches stand where their next win shows the most.
static class ResultShare
{
    const int Short = 10, Festival = 1, MedalsLeft = 5;

    [Prepares(Stage.Play)]
    static void StandOnTheBrink(Call call, Account account)
    {
        if (account.IsVeteran) new FriendMedals(call).Take(new FriendMedals(call).Left - MedalsLeft);
        if (!account.IsLeader) return;
        // Lands 10 short of the next level, whatever experience the account had within this one.
        call.GainExperience(call.Master.Row<UserLevelupMstRecord>(call.User.level).levelupExp - call.User.exp - Short);
        new Quests(call).AddPoints(Festival, 99_500);
    }
}
