namespace Server;

/// How fast a fellow answers, and whether.
enum Temper { Eager, Steady, Silent }

/// A row of fellow.csv, whose remarks tell what the columns mean.
sealed record FellowMstRecord(int FellowMstId, string Name, string Comment, int Level, Temper Temper, int[] Hours, int AwayDays,
    int[] Favorites, int CostumeMstId, int JobMstId, int JobLevel, int JobRoleType, int TownGuildMstId, int GuildRole, int RearGuard,
    int CardMstId, int LimitBreaks, int Growth, int[] Deck, int[]? SubDeck);
