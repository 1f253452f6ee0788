/*
 * Tells of a new lucky pilot, and gives the player a card piece when it is himself. Check runs at
 * the start and then every 180 seconds; it asks the service for nothing, but reads what the last
 * reply left in GAMESTATE.bossWorld. The id stored under Known keeps the same pilot from being
 * told twice in a row.
 */
using System.Text.Json;

namespace Torvane;

/// <summary>Tells who is the lucky pilot of the day. Should it be the player, a card piece is his.</summary>
public sealed class BossWorldNotice : Component
{
    const float Often = 180, Stays = 6;
    const string Known = "IdUserLucky", Days = "LuckyDays";

    protected override void OnBegin()
    {
        Check();
        Every(Often, Often, Check);
    }

    static void Check()
    {
        if (Read(GAMESTATE.bossWorld.luckyUser) is not { id.Length: > 0 } lucky || WKEncryptedData.GetString(Known) == lucky.id)
            return;
        WKEncryptedData.SetString(Known, lucky.id);
        if (lucky.id != GAMESTATE.user_id)
        {
            ToastManager.Show(Text("title_bossworld2", lucky.name), Stays);
            return;
        }
        // The id is stored by now, so a piece refused here is not tried again at the next check.
        if (!Stored.NoteDay(Days))
            return;
        ItemManager.AddPiece(1, PieceSource.BossWorld, null, TransactionSource.None);
        ToastManager.Show(Text("txt_lucky_pilot"), Stays);
        UIRewardAll.ShowItem(TypeRewardAll.PIECE, 1);
    }

    /// <summary>The service may send anything.</summary>
    static UserLucky Read(string text)
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : ConfigJson.Read<UserLucky>(text);
        }
        catch (JsonException failure)
        {
            Log.Warn($"The lucky pilot cannot be read: {failure.Message}");
            return null;
        }
    }
}
