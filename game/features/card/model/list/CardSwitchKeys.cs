namespace Duzoru.Model.Card;

/// <summary>What a list can be filtered by.</summary>
public enum CardRefineType { Attribute = 1, Role = 2, Rarity = 3, FavoriteMember = 4, Consonant = 5, CardType = 6, Voice = 7, Team = 8 }

// The switches of each, counted from 1 as they stand in CardSwitches. "All" is no switch.
public enum CardRefineAttribute { All, Fire, Water, Wind }
public enum CardRefineRole { All, Attack, Recovery, Support }
public enum CardRefineRarity { All, One, Two, Three, Four, Five }
public enum CardRefineFavoriteMember { All, First, Second, Third }
public enum CardRefineConsonant { All, A, Ka, Sa, Ta, Na, Ha, Ma, Ya }
public enum CardRefineCardType { All, Member, MergeMaterial, SellMaterial, LimitBreakMaterial }
public enum CardRefineVoiceType { All, Voice, NoVoice }
public enum CardRefineQiraTeamType { TeamRowan = 1, TeamCedar, TeamLinden, TeamMaple, TeamWillow }

/// <summary>What may be proposed as material.</summary>
public enum CardRecommendType { Member = 1, Merge = 2, QuestSkill = 3, FrontSkill = 4, BackSkill = 5, AutoSkill = 6 }

// The switches of each are rarities.
public enum CardRecommendMember { All, One, Two, Three }
public enum CardRecommendMerge { All, One, Two, Three, Four }
public enum CardRecommendQuestSkill { All, One, Two, Three, Four }
public enum CardRecommendFrontSkill { All, One, Two, Three, Four }
public enum CardRecommendBackSkill { All, One, Two, Three, Four }
public enum CardRecommendAutoSkill { All, One, Two, Three, Four }
