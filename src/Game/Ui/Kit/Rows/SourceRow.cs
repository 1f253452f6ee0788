namespace Torvane;

/// <summary>Where a locked thing is to be had: a button to each place that is open to the player, and the names of the others.</summary>
public sealed class SourceRow : Row
{
    const float Between = 14, WidestButton = 384;

    readonly float room, height;

    SourceRow() { }

    public SourceRow(float room, float height) : base(Between) => (this.room, this.height) = (room, height);

    /// <param name="otherwise">The key of what is said where nobody knows a place.</param>
    internal void Show(RewardFamily family, int owner, int item, string otherwise)
    {
        Host.Clear();
        var places = new RewardName(family, owner, item).Kind is not TypeRewardAll.NONE and var kind ? Source.Told(kind) : [];
        var width = (room + Between) / Math.Max(1, places.Length) - Between;
        foreach (var place in places)
            Add(place.OpenWay is { } way ? new SideButton(Text(place.Name), way.Press, Math.Min(width, WidestButton), height, "unlock") : Words(place.Line, width));
        if (places.Length == 0)
            Add(Words(Text(otherwise), width));
    }

    Label Words(string text, float width) => new(text, 26, Ink.Gold, width, height, wrap: true);
}
