namespace Torvane;

/// <summary>A battle without a level, a ship or an end, for pages that show what needs one.</summary>
sealed class Field : GameManager
{
    protected override void OnWake() { }

    protected override void OnBegin() => state = State.Playing;
}
