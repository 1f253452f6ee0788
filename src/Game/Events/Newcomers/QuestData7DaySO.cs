using System.Globalization;

namespace Torvane;

/// <summary>One quest of the newcomer's week.</summary>
/// <param name="totalProgress">It counts from the first day on, so that later days ask for more.</param>
public sealed record QuestData7DaySO(QuestData7DaySO.Type type, int totalProgress)
{
    /// <summary>What a quest counts. The names are part of the stored keys.</summary>
    public enum Type
    {
        None, Consume_Energy, Campaign, Boss, Heroic, Upgrade_Ship, Spin, Open_Rare_Chest,
        Open_Epic_Chest, Watch_Video, Fusion_Equiment, Endless, PVP, Login = 100,
        Complete_Campaign_LV,
    }

    public const int EventItem = 50, CrystalItem = 1;

    static readonly Dictionary<Type, (string Text, string Icon, GoSceneQuest Way)> looks = new()
    {
        [Type.Consume_Energy] = ("quest_energy", "energy", GoSceneQuest.Campain),
        [Type.Campaign] = ("quest_campaign", "planet", GoSceneQuest.Campain),
        [Type.Boss] = ("quest_boss", "skull", GoSceneQuest.Boss),
        [Type.Upgrade_Ship] = ("quest_upgrade_ship", "up", GoSceneQuest.Upgrade),
        [Type.Spin] = ("quest_spin", "wheel", GoSceneQuest.Spin),
        [Type.Open_Rare_Chest] = ("quest_normal_chest", "chest", GoSceneQuest.Chest),
        [Type.Open_Epic_Chest] = ("quest_epic_chest", "chest", GoSceneQuest.Chest),
        [Type.Watch_Video] = ("quest_videos", "video", GoSceneQuest.Video),
        [Type.Endless] = ("quest_endless", "bolt", GoSceneQuest.Endless),
        [Type.PVP] = ("quest_duel", "swords", GoSceneQuest.PVP),
        [Type.Login] = ("quest_login", "calendar", GoSceneQuest.None),
        [Type.Complete_Campaign_LV] = ("quest_new_levels", "world", GoSceneQuest.Campain),
    };

    /// <summary>"Spin 2".</summary>
    public static QuestData7DaySO Read(string quest)
    {
        var words = quest.Split(' ');
        return new(Enum.Parse<Type>(words[0]), int.Parse(words[1], CultureInfo.InvariantCulture));
    }

    public string questText => looks[type].Text;
    public string icon => looks[type].Icon;
    public GoSceneQuest way => looks[type].Way;
}

/// <summary>A chest on the newcomer's road.</summary>
public sealed record ChestSO(int RequirementValue, PackItem[] Rewards);
