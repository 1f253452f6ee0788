/*
 * Plays one clan duel from the lobby to the server's record of it. LocalWorld answers the requests
 * and RoomHub supplies the room and its bots, so both are set before the game loads. The player
 * enters, pays, leaves early and must find that loss among the clan's matches.
 */
namespace Torvane;

public sealed class ClanDuelTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void From_the_clans_page_to_a_result_that_the_clan_knows()
    {
        Web.Server = LocalWorld.Answer;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        GAMESTATE.user_id = "me";
        GoldInapp.UpdateCrystal(10, CollectCrystal.PvP, "", true, "", TransactionSource.None);
        // Read after the gift and before the lobby, so that the difference is the price of entry
        // alone.
        var crystals = GoldInapp.ReadCrystal();
        game.Load("Home");
        game.Run(2);
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        PavoRequestBehaviour.InitClanPvP();
        Assert.True(game.RunUntil(static () => Scenes.Current == ClanPvPChat.Scene, 20));
        game.Run(1);
        var lobby = ClanPvPChat.Instance;
        // Not every button has to lead into a match, so they are pressed in turn until the PvP
        // game manager appears.
        foreach (var ask in lobby.rows.Host.AllInChildren<PriceButton>())
        {
            game.Press(ask);
            if (game.RunUntil(static () => GameManager.Instance is PvPGameManager, 30))
                break;
            game.Settle();
        }
        Assert.True(game.RunUntil(static () => PvPGameFlowHandler.Instance.PVPController.isGameStarted, 30), WaitScene.Instance.nameSceneNext);
        Assert.Equal(crystals - 4, GoldInapp.ReadCrystal());
        game.Run(5);
        // Leaving a running match counts as a defeat, which the last check expects.
        PvPGameFlowHandler.Instance.LeaveRoom(null);
        game.Run(1);
        Clan.ClanPvPMatch match = null;
        RequestBehaviour.PostRequest(new Clan.ReadClanPvPInforRequest { userId = "me" }, reply => match = reply);
        game.Step(6);
        // The same opId on both sides shows that the server's match is the one just played.
        Assert.Equal((1, false, GAMESTATE.dataEndClanPvP.opId), (match.turns, match.matches[0].win, match.matches[0].opId));
    }
}
