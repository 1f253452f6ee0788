/*
 * Shows either the three nests with the grand prize or the ball game of one nest, depending on the
 * field nest. ClickPlay sets that field and refreshes, and Board then builds the view that fits.
 * In a game, the plunger calls ClickThrow, which has DragonNestManager reckon and book the throw
 * before the field plays the flight. Points, chests and guests are read from the manager's model
 * whenever a view is built, so nothing of them is kept here.
 */
using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>The three nests and the grand prize for all of them. Behind each nest lies its ball game.</summary>
sealed class DragonNestHome : BoardPopup<DragonNestHome>
{
    const int Cracks = 5;
    const float BestPull = 1.32f;

    static readonly string[] dragons = ["ember", "frost", "night"];

    /// <summary>
    /// The field built last, null before the first game. Game hands it to the next one, which takes
    /// over multiplier and last pull.
    /// </summary>
    DragonNestGameplay game;

    /// <summary>The one that is played, or -1.</summary>
    int nest = -1;

    protected override BoardManager Event => Nests;

    protected override (string Icon, string Help) Signs => ("egg", "msg_nest_help");

    protected override Element Wallet =>
        new Wallet((PictureOf(TypeRewardAll.DRAGON_BALL), static () => Data.normalBall, () => Instance.place.Turn(ShopTab)),
            (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    static DragonNestManager Nests => DragonNestManager.Instance;

    static DragonNestDBModel Data => Nests.dbModel;

    [Enters(MiniEvent.DRAGON_NEST)]
    static MiniEventDoor Door() => Nests.Door(Show);

    protected override (string, Action)[] Tests =>
    [
        .. base.Tests, ("1,000 points", () => Nests.SetMyScore(Tested, Data.nestProgress[Tested].myPoint + 1000)), ("No points", () => Nests.SetMyScore(Tested, 0)),
    ];

    /// <summary>
    /// Among the three nests the field is -1, which is no index, so the developers' buttons then
    /// act on the first nest.
    /// </summary>
    int Tested => Math.Max(0, nest);

    /// <summary>From a nest back to all three.</summary>
    public override void Hide()
    {
        // Closes for good during a flight, among the three nests or on another tab; only an idle
        // game on the board's own tab leads back to the nests.
        if (IsPlaying || nest < 0 || place.Lit != BoardTab)
            base.Hide();
        else
            ClickPlay(-1);
    }

    public void ClickPlay(int index)
    {
        // Board chooses its view by this, so it is set before Refresh. -1 leads back to the three
        // nests.
        nest = index;
        Refresh();
    }

    /// <summary>In the nest that is open, by the best pull.</summary>
    protected override void PlayOnce()
    {
        if (nest >= 0)
            ClickThrow(BestPull);
    }

    protected override Element Board()
    {
        if (nest >= 0)
            return Game();
        var nests = new Column(14);
        for (var index = 0; index < DragonNestManager.TOTAL_NEST; index++)
            nests.Add(Nest(index));
        nests.Add(GrandPrize());
        return new Sheet("Nests") { nests.At(0, 14), Foot().At(0, -480) };
    }

    static Image Creature(int index, float size)
    {
        // The share of the final points picks one of five eggs: 0 gives egg 1, 0.5 gives 1 +
        // (int)2.5 = 3, and 0.99 gives egg 5. From 1 on the dragon is shown, so there is never an
        // egg 6.
        var share = (float)Data.nestProgress[index].GetTotalPoint() / DragonNestManager.GetFinalPointFromNest(index);
        return new(share >= 1 ? $"events/dragon-{dragons[index]}" : $"events/egg-{dragons[index]}-{1 + (int)(share * Cracks)}", size, size) { KeepAspect = true };
    }

    Tile Nest(int index)
    {
        var (progress, final) = (Data.nestProgress[index], DragonNestManager.GetFinalPointFromNest(index));
        var tile = new Tile(688, 216, () => ClickNest(index)) { Chosen = progress.isStart && !progress.isFinish };
        tile.Add(new Image("ui/glow", 300, 260, Ink.Purple.Fade(0.4f)) { Look = new() { Additive = 1 } }.Pin(0, 0.5f).At(-30, 0));
        tile.Add(Creature(index, 176).Pin(0, 0.5f).At(24, 0));
        // A throw is booked in full even when it passes the final points, so the bar is held at 1
        // while the text shows the true sum.
        tile.Add(new ProgressBar(430, Math.Min(1, (float)progress.GetTotalPoint() / final),
            Ink.Gold, 32, $"{Grouped(progress.GetTotalPoint())} / {Grouped(final)}").Pin(0, 0.5f).At(226, 62));
        if (progress.isStart)
        {
            tile.Add(new Face(progress.guestAvatar, 76).Pin(0, 0.5f).At(226, -24));
            tile.Add(new Label(progress.guestName, 24, null, 170, 34, Align.Left) { Outline = 2, Rich = false }.Pin(0, 0.5f).At(314, -24));
        }
        else
            tile.Add(new Label(Text("txt_nest_helper"), 23, Ink.Ice, 250, 80, Align.Left, wrap: true).Pin(0, 0.5f).At(226, -24));
        // The three cases are those of ClickNest: invite, chests, play. Change them together, or
        // the button will say one thing and do another.
        var play = new SmallButton(Text(!progress.isStart ? "btn_invite" : progress.isFinish ? "btn_chests" : "btn_play"),
            () => ClickNest(index), 170, progress.isStart ? "green" : null, height: 72);
        // Chests to claim come first; the number of those asking shows only on a nest without a
        // guest. Zero gives no badge.
        if (DragonNestManager.ChestsOf(index).Count(Nests.CheckCanClaim) is > 0 and var ready)
            play.WithBadge(ready);
        else if (!progress.isStart && LocalWorld.AskingForNest().Length is > 0 and var asking)
            play.WithBadge(asking);
        tile.Add(play.Pin(1, 0.5f).At(-22, -30));
        return tile;
    }

    static Tile GrandPrize()
    {
        // CheckCanClaimGrandPrize stays true after the prize is taken, hence the second test.
        var isReady = Nests.CheckCanClaimGrandPrize() && !Data.claimedGrandPrize;
        var prizes = BrisaEventManager.Shown(DragonNestManager.assetData.listGrandPrize[0].Shown);
        var tile = new Tile(688, 150, Nests.OpenGrandPrize) { Chosen = isReady };
        tile.Add(RewardLook.Cell(prizes[0].Kind, prizes[0].Amount, 116).Pin(0, 0.5f).At(54, 0));
        var line = new Row(20);
        // A single prize leaves the line empty, so its name is written there, narrower when the
        // claim button needs the room. Otherwise the line holds the prizes after the first.
        if (prizes.Length == 1)
            line.Add(new Label(RewardText.Write(RewardText.Of(prizes[0].Kind).Name), 28, Ink.Gold, isReady ? 232 : 380, 40, Align.Left) { Outline = 2 });
        foreach (var more in prizes[1..])
            line.Add(new PriceTag(RewardLook.Of(more.Kind).Icon, more.Amount));
        tile.Add(line.Pin(0, 0.5f).At(226, 26));
        if (Data.claimedGrandPrize)
            tile.Add(new Icon("check", 60, Ink.Green).Pin(1, 0.5f).At(-60, 0));
        else if (isReady)
            tile.Add(new SmallButton(Text("btn_claim"), Nests.OpenGrandPrize, 200, "green", height: 72).Pin(1, 0.5f).At(-22, 0));
        tile.Add(new SegmentBar(DragonNestManager.TOTAL_NEST, Data.nestProgress.Count(static nest => nest.isFinish), 220, Ink.Gold, 26).Pin(0, 0.5f).At(226, -26));
        return tile;
    }

    void ClickNest(int index)
    {
        var progress = Data.nestProgress[index];
        if (!progress.isStart)
            PopupDragonNestInvite.Show(index);
        else if (progress.isFinish)
            DragonNestRewardListPopup.Show(index);
        else
            ClickPlay(index);
    }

    Sheet Game()
    {
        var (progress, chests) = (Data.nestProgress[nest], DragonNestManager.ChestsOf(nest));
        var road = new UIProgress(670, "star", [.. chests.Select(static chest => chest.point)], [.. chests.Select(static chest => chest.items[0].Shown)])
        {
            OnChestClicked = index =>
            {
                if (IsPlaying)
                    return;
                // One click on a chest that is ready claims all that are ready in this nest; any
                // other chest opens the list.
                if (Nests.CheckCanClaim(chests[index]))
                    Nests.ClaimChests(nest);
                else
                    DragonNestRewardListPopup.Show(nest);
            },
        };
        road.SetItemQuantity(progress.GetTotalPoint());
        road.SetChestState([.. chests.Select(static chest => Nests.CheckClaimed(chest) ? UIChest.State.Open
            : Nests.CheckCanClaim(chest) ? UIChest.State.Close : UIChest.State.Disable)]);
        return new Sheet("Game")
        {
            new Image("ui/glow", 1000, 1000, Color.Hex("#7A3AE0").Fade(0.25f)) { Look = new() { Additive = 1 } }.At(0, -80),
            road.At(0, 405),
            (game = new(ClickThrow, game)).At(0, 0),
            Creature(nest, 96).At(-4, 252),
            Side(GAMESTATE.Us.offlineAvatar, progress.myPoint, Ink.Cyan).At(-306, 268),
            Side(progress.guestAvatar, progress.guestPoint, Color.Hex("#FF5CA8")).At(306, 268),
            new IconButton("info", static () => DialogConfirm.Show(Text("msg_nest_help")), 64).At(-316, -470),
        };
    }

    static Column Side(int avatar, int points, Color ink) => new(4) { new Face(avatar, 76), new Label(Grouped(points), 24, ink) { Outline = 2 } };

    void ClickThrow(float pull)
    {
        if (IsPlaying)
            return;
        // Throw makes the same two checks but only returns 0, and the flight would still be shown.
        // Asked here, they give the player a reason instead.
        if (Nests.CheckMaxPoint(nest))
            ToastManager.Show(Text("msg_max_score"));
        else if (Data.normalBall < game.Multiplier)
            ToastManager.Show(Text("msg_no_ball"));
        else
        {
            Data.tutorialDone = true;
            // Nobody pulls quite as he means to.
            pull *= Rand.Range(0.99f, 1.01f);
            // Throw runs its ball to the end, so Fly gets a second one. The same pull makes the
            // same flight, and what is seen ends in the slot that was paid.
            var score = Nests.Throw(nest, new(pull), game.Multiplier);
            Play(game, game.Fly(new(pull), score, () => IsQuick));
        }
    }
}
