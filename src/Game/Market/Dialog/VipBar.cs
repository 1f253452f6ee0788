namespace Torvane;

/// <summary>How far the player is on his way to the next VIP level, and the way to what it brings.</summary>
public sealed class VipBar : Tile
{
    /// <summary>Newcomers have other things to learn.</summary>
    public const int FromLevel = 8;

    VipBar() { }

    public VipBar(Action clicked) : base(PackCard.Width, 84, clicked)
    {
        var (level, points) = (DecodeData.Get(GAMESTATE.VIP), DecodeData.Get(GAMESTATE.VIP_POINT));
        Add(new Icon("crown", 62).Pin(0, 0.5f).At(16, 0));
        Add(new Label($"VIP {level}", 30, Ink.Gold, 130, 44, Align.Left).Pin(0, 0.5f).At(92, 0));
        var progress = new ProgressBar(390, 1, Ink.Gold, 32, Text("title_max"));
        if (level < InAppManager.MostVip)
            progress.Count(points, InAppManager.pointVipMax[level]);
        Add(progress.Pin(0, 0.5f).At(226, 0));
        Add(new Icon("next", 42, Ink.Cyan).Pin(1, 0.5f).At(-18, 0));
        this.WithBadge(VipRewards.IsWaiting ? 1 : 0);
    }
}
