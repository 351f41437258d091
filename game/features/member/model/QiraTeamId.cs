namespace Duzoru.Model.QiraMember;

/// <summary>The five teams, and their pairs for members of two: the first team is the last digit.</summary>
public enum QiraTeamId
{
    TeamRowan = 1, TeamCedar = 2, TeamLinden = 3, TeamMaple = 4, TeamWillow = 5,
    TeamCedarTeamRowan = 12, TeamLindenTeamRowan = 13, TeamMapleTeamRowan = 14, TeamWillowTeamRowan = 15,
    TeamRowanTeamCedar = 21, TeamLindenTeamCedar = 23, TeamMapleTeamCedar = 24, TeamWillowTeamCedar = 25,
    TeamRowanTeamLinden = 31, TeamCedarTeamLinden = 32, TeamMapleTeamLinden = 34, TeamWillowTeamLinden = 35,
    TeamRowanTeamMaple = 41, TeamCedarTeamMaple = 42, TeamLindenTeamMaple = 43, TeamWillowTeamMaple = 45,
    TeamRowanTeamWillow = 51, TeamCedarTeamWillow = 52, TeamLindenTeamWillow = 53, TeamMapleTeamWillow = 54,
}

/// <summary>The rows of the syllabary that lists group the members by.</summary>
public enum Consonant { all, a, ka, sa, ta, na, ha, ma, ya }

/// <summary>Which of the player's favourites a member is.</summary>
public enum Favorite { None, First, Second, Third }
