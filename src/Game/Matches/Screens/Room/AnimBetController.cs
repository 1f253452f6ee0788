/*
 * Lays ten coins alternately left and right of the middle and, when the hidden sheet is enabled,
 * flies them together and fades them out. Build makes the sheet; switching it on starts the run,
 * and it switches itself off at the end.
 */
namespace Torvane;

/// <summary>The stakes of both sides fly into the middle when the match takes them.</summary>
public sealed class AnimBetController : Component
{
    const int Coins = 10;
    const float Shown = 1.5f, Flight = 0.5f, Between = 0.07f, Size = 46;

    public Image[] imgCoinBet = [];

    /// <param name="from">How far off the middle they begin.</param>
    public static Sheet Build(float from, out AnimBetController bet)
    {
        bet = new();
        var sheet = new Sheet("Stakes") { bet };
        bet.imgCoinBet = [.. Enumerable.Range(0, Coins).Select(i => new Icon("gold", Size).At(i % 2 == 0 ? -from : from, -20))];
        foreach (var coin in bet.imgCoinBet)
            sheet.Add(coin);
        return sheet.Hidden();
    }

    protected override void OnEnabled()
    {
        var picture = Atlas.Load(Icon.PathOf(PvPGameFlowHandler.Instance.Config?.betType == BetType.Crystal ? "crystal" : "gold"));
        foreach (var (i, coin) in imgCoinBet.Index())
        {
            coin.Picture = picture;
            // Integer halves pair a left coin with a right one. The last pair, i = 8 and 9, waits
            // 0.28, lands at 0.78 and has faded by 0.93, before the sheet hides at 1.5.
            coin.Rect.AnchoredMoveTo(new(0, 0), Flight).With(Ease.InQuad).Delay(i / 2 * Between).Unscaled();
            coin.FadeTo(0, 0.15f).From(1).Delay(Flight + i / 2 * Between).Unscaled();
        }
        Tweens.Wait(this, Shown).Unscaled().Then(() => Host.SetActive(false));
    }
}
