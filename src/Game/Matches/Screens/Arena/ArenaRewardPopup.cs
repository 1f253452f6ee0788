/*
 * Draws one cell for each win count from 0 to 11, then three for twelve wins, since only there do
 * the hearts left change the prize. Build marks the cell where the player's run stands now.
 */
using static Torvane.PVPArenaControler;

namespace Torvane;

/// <summary>What each number of wins is worth.</summary>
public class ArenaRewardPopup : SingletonPopup<ArenaRewardPopup>
{
    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        // A reset run also stores 0 wins, so without isIn the first cell would be marked for a
        // player who has not joined.
        var (isIn, wins, hearts) = (GetCurrentState() != ArenaState.Joinable, GetTotalWin(), GetRemainHeart());
        var grid = new Grid(new(188, 150), 12, 3);
        for (var i = 0; i < MAX_TOTAL_WIN; i++)
            grid.Add(Cell(i, Hearts, isIn && wins == i));
        for (var left = 1; left <= Hearts; left++)
            grid.Add(Cell(MAX_TOTAL_WIN, left, isIn && wins == MAX_TOTAL_WIN && hearts == left));
        return new PopupFrame(Text("title_arena_prizes"), 660, 950, Hide) { grid.At(0, -14) };
    }

    static Tile Cell(int wins, int hearts, bool isOwn)
    {
        var reward = GetReward(wins, hearts);
        var row = new Row(4) { new Icon("swords", 28), new Label($"{wins}", 24) { Outline = 2 } };
        for (var i = 0; wins == MAX_TOTAL_WIN && i < hearts; i++)
            row.Add(new Icon("heart", 22));
        var tile = new Tile(188, 150) { row.At(0, 50), RewardLook.Cell(reward.Kind, reward.Amount, 84).At(0, -20) };
        // Only twelve wins with three hearts give 10 crystals, so no other cell can get the box.
        if (HasEgg(reward))
            tile.Add(new Image("events/gift-box", 52, 52).At(62, -20));
        tile.Chosen = isOwn;
        return tile;
    }
}
