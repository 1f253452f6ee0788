namespace Torvane;

// The whole profile in one message, and the best results that the service knows already.
public partial class UpdateProfileBehaviour
{
    /// <summary>By the kind of level and its number.</summary>
    static Dictionary<(UpdateProfileMessageId, int), int> bestKnown;

    /// <summary>Tells the service all at once, as at every start of the game. Of such messages only the newest waits.</summary>
    public static void OnSyncProfile()
    {
        if (!ENABLED || !config.enabled)
            return;
        currentProfile.Remove(currentProfile.m.Where(message => message.m == UpdateProfileMessageId.SyncProfile).ToList());
        var copy = ProfileCopy.Write();
        copy["co"] = FlagManager.GetMyContryCode();
        copy["av"] = WKUtils.AppVersion;
        QueueMessage(UpdateProfileMessageId.SyncProfile, [.. copy.Select(entry => (entry.Key, entry.Value))]);
        NoteBest();
    }

    /// <summary>Reports a level that was passed, or passed better than ever before.</summary>
    public static void OnCampaignLevelEnds(int level, int value, UpdateProfileMessageId message, string bindingToken)
    {
        if (bestKnown == null)
            NoteBest();
        var (place, result) = message is UpdateProfileMessageId.PlayHeroLevel or UpdateProfileMessageId.PlayMiniBossLevel ? (0, level) : (level, value);
        if (bestKnown.GetValueOrDefault((message, place)) >= result)
            return;
        bestKnown[(message, place)] = result;
        QueueMessage(message, ("c", level), ("ld", value), ("bt", bindingToken));
    }

    /// <summary>Nobody wants to know of lost levels.</summary>
    public static void OnLevelTry(int level, int difficulty, UpdateProfileMessageId message) { }

    static void NoteBest()
    {
        const int Specials = 10;
        bestKnown = [];
        for (var level = 1; level <= ItemManager.PlayerLevel; level++)
            bestKnown[(UpdateProfileMessageId.PlayCampaign, level)] = DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + level);
        for (var level = 1; level <= Specials; level++)
        {
            bestKnown[(UpdateProfileMessageId.PlayShipLevel, level)] = ItemManager.GetPassLevelSpecial(level);
            bestKnown[(UpdateProfileMessageId.PlayShipSkinLevel, level)] = ItemManager.GetPassSkinSpecial(level);
            bestKnown[(UpdateProfileMessageId.PlayDroneLevel, level)] = ItemManager.GetPassDroneSpecial(level);
        }
        bestKnown[(UpdateProfileMessageId.PlayHeroLevel, 0)] = DecodeData.Get(GAMESTATE.LEVEL_HERO) - 1;
        bestKnown[(UpdateProfileMessageId.PlayMiniBossLevel, 0)] = ItemManager.GetMiniBossStage();
    }
}
