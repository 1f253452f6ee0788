using System.Text.Json;

namespace Torvane;

/// <summary>How the player has marked a match: good, bad, to be looked at again.</summary>
[Flags]
public enum PvpMatchSummaryFlag { None, G, B, C = 4 }

/// <summary>What the player has noted about a match. The names are those of the stored text.</summary>
public sealed class PvpMatchSummaryFeedback
{
    public PvpMatchSummaryFlag f;
    public string n = "";
}

public static partial class SyncDataUtil
{
    static Dictionary<string, PvpMatchSummaryFeedback> notes;

    /// <summary>By the match's id.</summary>
    public static Dictionary<string, PvpMatchSummaryFeedback> psumf =>
        notes ??= Stored.Read<Dictionary<string, PvpMatchSummaryFeedback>>(GAMESTATE.PSUMF) ?? [];

    public static void SavePsumf() => WKEncryptedData.SetString(GAMESTATE.PSUMF, JsonSerializer.Serialize(psumf, WKExtensionMethods.WithFields));
}
