/*
 * Shows what the ended season brings and claims it. Build draws the random stones and lists the
 * gifts with them; ClickClaim then lets PvPSeason.Claim give from the same draw, so the player
 * gets the stones he saw. After a success come the confirmation, the old season's item and the
 * multiplayer scene, in that order.
 */
namespace Torvane;

/// <summary>A season is over: the league that was reached, and all that it brings, in one press.</summary>
public class UIPVPSeasonClaim : SingletonPopup<UIPVPSeasonClaim>
{
    const float Room = 580;

    public MainButton btnClaim;

    public static void Show() => Instance.Open();

    protected override void OnBegin() => ItemManager.allowClickShop = false;

    protected override void OnDestroyed() => ItemManager.allowClickShop = true;

    public void ClickClaim()
    {
        // The button stays off while the request runs, so a second press cannot send another
        // claim. Only a failure turns it on again.
        btnClaim.Interactable = false;
        PvPSeason.Claim(isClaimed =>
        {
            // The popup may be gone when the reply comes. A successful claim is stored by then,
            // and only the messages and the scene change are left out.
            if (this == null)
                return;
            if (!isClaimed)
            {
                btnClaim.Interactable = true;
                ToastManager.Show(Text("msg_pvp_claim_failed"));
                return;
            }
            Hide(static () => DialogConfirm.Show(Text("msg_pvp_claimed", Grouped(DecodeData.Get(GAMESTATE.PVP_POINT))), null, static () =>
            {
                // The old seasons' own item follows the claim.
                UIRewardOldPVP.ShowOnce();
                WaitScene.LoadScene(UIMultiplayer.Scene);
            }));
        });
    }

    protected override Element Build()
    {
        var league = PvPSeason.League;
        // The draw must come before RewardsOf, which reads the drawn stones when isDrawn is true.
        PvPSeason.DrawStones();
        var gifts = PvPSeason.RewardsOf(league, isDrawn: true);
        var grid = new Grid(new(104), 12, 5);
        foreach (var gift in gifts)
            grid.Add(RewardLook.Cell(gift.Kind, gift.Amount, 104));
        // Rounds up to full lines of five: 5 gifts take one line, 6 take two. Each line adds 116,
        // a cell of 104 and its gap of 12.
        var lines = (gifts.Length + 4) / 5;
        return new PopupFrame(Text("txt_season", PvPSeason.Number), 660, 570 + lines * 116, Hide)
        {
            new Sheet("League") { new Rays(460, Ink.Gold), new LeagueMark(league, 230) }.Sized(230, 230).Pin(0.5f, 1).At(0, -70),
            new Label(PvPSeason.NameOf(league), 40, width: Room, height: 54) { Outline = 3 }.Pin(0.5f, 1).At(0, -306),
            new Label(Text(static () => $"{Text("txt_matches_x", ItemManager.GetTotalMatchPVP())}   {Text("txt_win_rate_x", $"{ItemManager.GetPVPSeasonWinrate()}%")}"),
                24, Ink.Ice, Room, 34)
                .Pin(0.5f, 1).At(0, -362),
            grid.Pin(0.5f, 1).At(0, -414),
            new MainButton(Text("btn_claim"), ClickClaim, 360).Pin(0.5f, 0).At(0, 34).Out(out btnClaim),
        };
    }
}
