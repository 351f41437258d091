namespace Server.GuildBattle;

// The tables of the events that only the server reads.

sealed record GvgEventStoryMstRecord(int GvgEventStoryMstId, int GvgWarmootMstId, string StoryText, int LocationType, int CharacterType,
    int EmotionType, int QiraMemberMstId);

sealed record GvgEventPageMstRecord(int GvgEventPageMstId, int GvgWarmootMstId, string Title, string Content,
    string? Detail, string? Picture,
    bool IsNotes);

sealed record GraduationMstRecord(int QiraMemberMstId, int PeriodType, string Notice);
