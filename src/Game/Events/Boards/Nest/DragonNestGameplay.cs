/*
 * Draws the ball game's field from the measures in NestBall and lets the player throw. The
 * constructor builds it and takes multiplier and last pull over from the field before. While a
 * finger drags the Plunger, Pull moves the ball; letting go puts it back, marks the pull and calls
 * whenThrown. DragonNestHome answers that by reckoning the score and running Fly, which moves a
 * fresh NestBall in time with the frames and calls Hit for new hits. The pictures stop nothing:
 * the ball meets only what NestBall reckons.
 */
namespace Torvane;

/// <summary>The field of the ball game: pillars, slots, and the lane at the right with its plunger, which is pulled down and let go.</summary>
sealed class DragonNestGameplay : Sheet
{
    /// <summary>
    /// Unit is the size of one field length on the sheet; X and Y are where the field's zero lies.
    /// The field runs from -3.1 to 3.2, so its middle is 0.05, and -4 + 0.05 * 84 = 0.2 puts that
    /// almost at the sheet's centre.
    /// </summary>
    const float Unit = 84, X = -4, Y = -185, Thick = 7, QuickPace = 5;
    const int GoldenHit = DragonNestManager.CountedHits + 1;

    static readonly int[] multipliers = [1, 5, 50];
    static readonly Color wall = Color.Hex("#6AB8FF");

    readonly Image[] pillars;
    readonly Label[] slots = new Label[NestBall.Slots];
    readonly Image ball, platform, mark;
    readonly Label txtPull, scoreText;
    readonly Label[] worths;
    readonly SegmentBar levels;
    readonly PointingHand hint = new();
    readonly SmallButton btnMultiplier;
    readonly Plunger plunger;
    float lastPull;

    /// <summary>Balls for each throw, and points for each hit.</summary>
    public int Multiplier { get; private set; } = 1;

    /// <param name="before">The same field before something changed.</param>
    public DragonNestGameplay(Action<float> whenThrown, DragonNestGameplay before) : base("Field")
    {
        Wall(new(NestBall.Left, NestBall.Floor), new(NestBall.Left, NestBall.WallTop));
        Wall(new(NestBall.Wall, NestBall.Floor), new(NestBall.Wall, NestBall.WallTop));
        Wall(new(NestBall.Right, NestBall.Floor), new(NestBall.Right, NestBall.WallTop));
        const int Parts = 30;
        // Parts must agree with the 30 in OnArch: part 0 is the right end of the half circle and
        // part 30 the left.
        for (var part = 0; part < Parts; part++)
            Wall(OnArch(part), OnArch(part + 1));
        for (var slot = 0; slot < slots.Length; slot++)
        {
            // Slot 0 has the left wall beside it, so dividers start at slot 1. Border gives the
            // same x as the pegs in NestBall, and 0.45 is their height there, so the ball turns
            // off where a line is seen.
            if (slot > 0)
                Wall(new(Border(slot), NestBall.Floor), new(Border(slot), NestBall.Floor + 0.45f));
            var at = FromField(new(NestBall.SlotX(slot), NestBall.Floor + 0.22f));
            Add(new Label($"x{DragonNestManager.bonusValue[slot]}", slot == slots.Length / 2 ? 32 : 25, slot == slots.Length / 2 ? Ink.Gold : Ink.Ice)
            {
                Outline = 2,
            }.At(at.X, at.Y).Out(out slots[slot]));
        }
        pillars = [.. NestBall.Pillars.Select(at => Put(new Image("ui/round", NestBall.PillarRadius * 2 * Unit, NestBall.PillarRadius * 2 * Unit), at))];
        worths = [.. pillars.Select(static pillar => new Label("", 21) { Outline = 2 })];
        foreach (var (pillar, worth) in pillars.Zip(worths))
            pillar.Add(worth);
        Put(new Image(Picture.White, 50, 5, Ink.Gold).Out(out mark), new(NestBall.RestX, NestBall.RestY));
        Put(new Image("ui/button-small", 50, 40, palette: "gold").Out(out platform), default);
        Put(ball = new Image("events/ball", NestBall.Radius * 2.3f * Unit, NestBall.Radius * 2.3f * Unit), new(NestBall.RestX, NestBall.RestY));
        Add(new Label("", 25, Ink.Gold, 90, 34) { Outline = 2 }.At(314, -185).Out(out txtPull));
        Add(new Label("", 46, Ink.Gold, 300, 60) { Outline = 3 }.At(X, 176).Out(out scoreText));
        Add(new SegmentBar(DragonNestManager.CountedHits, 0, 230, Ink.Gold, 16).At(X, 132).Out(out levels));
        Add(new SmallButton("", ClickMultiplier, 84, "purple", height: 64).At(-316, -390).Out(out btnMultiplier));
        Add(new Plunger(Pull, pull =>
        {
            // Pull(0) sets the ball back to where a flight starts, and ShowPull then writes text
            // and mark. lastPull is kept before whenThrown, so that a field built after the throw
            // can take it over.
            Pull(0);
            ShowPull(lastPull = pull);
            whenThrown(pull);
        }).At(300, -330).Out(out plunger));
        (Multiplier, lastPull) = (before?.Multiplier ?? 1, before?.lastPull ?? 0);
        // The balls left may not pay for the multiplier taken over: x50 with 49 balls falls to x1,
        // not to x5.
        if (DragonNestManager.Instance.dbModel.normalBall < Multiplier)
            Multiplier = 1;
        ShowMultiplier();
        Add(hint.At(262, -290).Hidden(DragonNestManager.Instance.dbModel.tutorialDone));
        Pull(0);
        ShowPull(lastPull);
    }

    static Vector2 FromField(Vector2 at) => new(X + at.X * Unit, Y + at.Y * Unit);

    static float Border(int slot) => (NestBall.SlotX(slot) + NestBall.SlotX(slot - 1)) / 2;

    static Vector2 OnArch(int part)
    {
        var (sin, cos) = MathF.SinCos(part * MathF.PI / 30);
        return NestBall.ArchMiddle + new Vector2(cos, sin) * NestBall.ArchRadius;
    }

    Image Put(Image part, Vector2 at)
    {
        Add(part.At(FromField(at).X, FromField(at).Y));
        return part;
    }

    void Wall(Vector2 from, Vector2 to)
    {
        var way = (to - from) * Unit;
        Put(new Image(Picture.White, way.Length() + 2, Thick, wall.Fade(0.75f)).Turned(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI), (from + to) / 2);
    }

    /// <summary>x5 and x50 are there for who has so many balls.</summary>
    void ClickMultiplier()
    {
        // Goes round 1, 5, 50 and back to 1. Where the next is too dear it goes to 1 as well: with
        // 20 balls, x5 is followed by x1. Without a ball x1 still stands, and ClickThrow turns the
        // throw down.
        var next = multipliers[(Array.IndexOf(multipliers, Multiplier) + 1) % multipliers.Length];
        Multiplier = DragonNestManager.Instance.dbModel.normalBall >= next ? next : 1;
        ShowMultiplier();
    }

    void ShowMultiplier()
    {
        btnMultiplier.Text = $"x{Multiplier}";
        ShowWorth(0);
    }

    /// <summary>Each pillar says what the next hit brings, wherever that is.</summary>
    void ShowWorth(int hits)
    {
        levels.Value = hits;
        foreach (var label in worths)
            label.Text = DragonNestManager.Worth(hits, Multiplier) is > 0 and var worth ? $"{worth}" : "";
    }

    void Pull(float pull)
    {
        var at = FromField(new(NestBall.RestX, NestBall.RestY - pull));
        ball.Rect.AnchoredPosition = at;
        platform.Rect.AnchoredPosition = at - new Vector2(0, 36);
        // At 0 only ball and platform move, so the hint stays until there is a real pull.
        if (pull == 0)
            return;
        txtPull.Text = $"{pull * 100:0}";
        hint.Hidden();
    }

    /// <summary>The last pull stays marked, so that a good one can be found again.</summary>
    void ShowPull(float pull)
    {
        txtPull.Text = pull > 0 ? $"{pull * 100:0}" : "";
        mark.Rect.AnchoredPosition = FromField(new(NestBall.RestX, NestBall.RestY - pull)) - new Vector2(0, 62);
        mark.Hidden(pull == 0);
    }

    /// <summary>Shows a flight whose end is known. Until then nothing here can be changed.</summary>
    public IEnumerator<Wait> Fly(NestBall flight, int score, Func<bool> isQuick)
    {
        var (clock, hits) = (0f, 0);
        // Both stay off when Fly ends; a new field comes with a plunger that takes presses.
        btnMultiplier.Interactable = plunger.TakesPresses = false;
        SoundManager.instance.PlaySoundUI("Dash", isOneShot: true);
        while (!flight.IsOver)
        {
            clock += Time.UnscaledDelta * (isQuick() ? QuickPace : 1);
            // Catches up with the clock in whole steps of 0.005 s: a first frame of 0.016 s takes
            // four. A quicker pace means more steps, not longer ones, so the path stays the same.
            // Without the test for IsOver this would hang, since Move adds no time once the ball
            // is done.
            while (flight.Seconds < clock && !flight.IsOver)
            {
                flight.Move();
                if (flight.Hits > hits)
                    Hit(flight.LastPillar, hits = flight.Hits);
            }
            ball.Rect.AnchoredPosition = FromField(flight.At);
            yield return Wait.Frame;
        }
        // A ball that fell back into the lane has no slot to light up and no score to show.
        if (flight.Slot < 0)
            yield break;
        slots[flight.Slot].Transform.PunchScale(0.7f, 0.5f, 3).Unscaled();
        scoreText.Text = $"+{Grouped(score)}";
        scoreText.Transform.PunchScale(0.5f, 0.5f, 3).Unscaled();
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_SUCCESS, isOneShot: true);
        yield return Wait.Real(isQuick() ? 0.25f : 0.9f);
    }

    /// <summary>Each sounds a tone higher.</summary>
    void Hit(int pillar, int hits)
    {
        pillars[pillar].Transform.PunchScale(0.35f, 0.25f, 3).Unscaled();
        // Twelve semitones double the pitch, so each hit is one semitone up, until the eleventh
        // holds it at about 1.89.
        SoundManager.instance.PlaySoundFx("Bounce", pitch: MathF.Pow(2, Math.Min(hits, GoldenHit) / 12f));
        ShowWorth(hits);
        // Score wants a slot, so the factor of slot 0 is put in and divided out again: 3 hits at
        // x5 give 3 * 5 * 4 / 4 = 15. After the eleventh hit the sum no longer grows.
        if (hits <= GoldenHit)
            scoreText.Text = $"{DragonNestManager.Score(hits, 0, Multiplier) / DragonNestManager.bonusValue[0]}";
        // The eleventh hit turns all pillars gold and clears the tints of earlier hits; later ones
        // change no colour.
        if (hits == GoldenHit)
            foreach (var each in pillars)
                (each.Picture, each.Tint) = (Atlas.Load("ui/round", "gold"), Color.White);
        else if (hits < GoldenHit)
            pillars[pillar].Tint = new(1.5f, 1.7f, 2f);
    }

    /// <summary>Takes the finger that pulls; it may begin anywhere beside the lane.</summary>
    sealed class Plunger : Element, IDrag
    {
        readonly Action<float> pull, release;
        float begin;

        public Plunger(Action<float> pull, Action<float> release) : base("Plunger", 130, 380)
        {
            (this.pull, this.release) = (pull, release);
            TakesPresses = true;
        }

        public void OnDragBegin(Touch touch) => begin = touch.On(Transform).Y;

        public void OnDrag(Touch touch) => pull(Length(touch));

        public void OnDragEnd(Touch touch) => release(Length(touch));

        /// <summary>
        /// Only the way down from where the drag began counts: 84 units are a pull of 1, 126 or
        /// more the longest, 1.5, and anything above the start 0. A release at 0 is still thrown,
        /// but that ball falls back at its first step.
        /// </summary>
        float Length(Touch touch) => Math.Clamp((begin - touch.On(Transform).Y) / Unit, 0, NestBall.LongestPull);
    }
}
