namespace Torvane;

/// <summary>Rank of a duellist: the shield of his league, of five metals, with one to three stars. Leagues count from 0, without a star, to 15.</summary>
public sealed class LeagueMark : Image
{
    const int Last = 15;

    LeagueMark() { }

    public LeagueMark(int league, float size) : base(Path(league), size, size) { }

    public void Show(int league) => Picture = Atlas.Load(Path(league));

    static string Path(int league) => $"rivals/leagues/league-{Math.Clamp(league, 0, Last)}";
}

/// <summary>Badge of a league of power, 1 to 6; the last is the super league.</summary>
public sealed class PowerMark : Image
{
    PowerMark() { }

    public PowerMark(int range, float size) : base(Find(range), size, size) { }

    public void Show(int range) => Picture = Find(range);

    static Picture Find(int range) => Atlas.Load("rivals/power", range > 1 ? $"league{Math.Min(range, 6)}" : null);
}
