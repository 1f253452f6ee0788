using static Torvane.CampaignDifficulty;

namespace Torvane;

/// <summary>The player's stars on their way to the next gate, at which a harder difficulty opens for some levels.</summary>
public sealed class StarGate : Button
{
    const float Width = 250, Height = 54, Line = Width - 36;

    static readonly Gate[] all =
    [..
        from difficulty in new[] { Hard, Crazy }
        from level in Enumerable.Range(1, SyncDataUtil.MAX_LEVEL)
        group level by (Stars: UICustomItem.StarsFor(level, difficulty), difficulty) into levels
        select new Gate(levels.Key.Stars, levels.Key.difficulty, levels.Min(), levels.Max()),
    ];

    public Label stars;
    public Icon sign;
    public Image growth;

    int collected;

    StarGate() { }

    public StarGate(int stars) : base(Width, Height)
    {
        Host.Add(new Image { Picture = Atlas.Load("ui/pill"), Kind = ImageKind.Sliced });
        Add(new Icon("star", 40).Pin(0, 0.5f).At(12, 0));
        Add(new Label("", 27, width: Width - 120, height: 38).Out(out this.stars));
        Add(new Icon(DifficultyTile.SignOf(Hard), 42).Pin(1, 0.5f).At(-12, 0).Out(out sign));
        Add(new Image(Picture.White, Line, 4, Ink.Gold).Pin(0, 0).At(18, 4).Out(out growth));
        Clicked = Explain;
        Show(stars);
    }

    /// <summary>So many stars open a difficulty, in these levels.</summary>
    public readonly record struct Gate(int Stars, int Difficulty, int From, int To)
    {
        /// <summary>The campaign ends with the level that it begins with.</summary>
        public bool IsOfOne => From == To;
    }

    /// <summary>The first one that is still closed, rather for levels that the player has reached; null at the end of the way.</summary>
    public static Gate? Next(int stars)
    {
        var level = ItemManager.PlayerLevel;
        var closed = all.Where(gate => gate.Stars > stars).OrderBy(static gate => gate.Stars).ThenBy(gate => gate.From > level)
            .ThenBy(static gate => gate.Difficulty);
        return closed.Select(static gate => (Gate?)gate).FirstOrDefault();
    }

    /// <summary>Fills up from what the player had before, and tells of a gate that he has passed.</summary>
    public void Celebrate(int before)
    {
        var now = collected;
        if (before >= now)
            return;
        var gate = Next(before);
        Tweens.Drive(this, before, now, 0.8f, value => Show((int)value)).Then(() =>
        {
            Show(now);
            Transform.PunchScale(0.12f, 0.4f, 5);
            if (gate is { } passed && passed.Stars <= now)
                ToastManager.Show(Text(passed.IsOfOne ? "txt_star_gate_last_open" : "txt_star_gate_open",
                    DifficultyTile.NameOf(passed.Difficulty), passed.From, passed.To));
        });
        Show(before);
    }

    void Show(int count)
    {
        var gate = Next(count);
        collected = count;
        stars.Text = gate == null ? Grouped(count) : $"{count}/{gate.Value.Stars}";
        sign.Set(DifficultyTile.SignOf(gate?.Difficulty ?? Crazy));
        growth.Rect.Width = gate == null ? Line : Line * Math.Max(0.04f, count / (float)gate.Value.Stars);
    }

    /// <summary>What the next gate opens, or nothing.</summary>
    public static string Promise(int stars) =>
        Next(stars) is not { } gate ? ""
            : Text(gate.IsOfOne ? "txt_star_gate_last" : "txt_star_gate", gate.Stars, DifficultyTile.NameOf(gate.Difficulty), gate.From, gate.To);

    void Explain()
    {
        if (Promise(collected) is { Length: > 0 } promise)
            ToastManager.Show(promise);
    }
}
