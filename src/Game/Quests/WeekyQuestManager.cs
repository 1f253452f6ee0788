namespace Torvane;

/// <summary>The table of weekly quests.</summary>
[StandIn]
public partial class WeekyQuestManager : Component;
