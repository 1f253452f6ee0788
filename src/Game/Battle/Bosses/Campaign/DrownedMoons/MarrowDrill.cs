namespace Torvane;

/// <summary>
/// The boss of level 60: a drill of bone that eats every shot. First its flanks are open to them; then the cone splits, and they must go into
/// the gap, while it bores through the field and leaves a furrow that kills.
/// </summary>
static class MarrowDrill
{
    const int OpenPhase = 1;

    [Boss(60)]
    static BossDesign Design(int difficulty) => new("MarrowDrill")
    {
        Light = "#FF7A8A",
        Speaks = (1, "drill-mount"),
        Size = new(2.8f, 2.8f),
        Way = [new(0, 3.9f), new(-0.3f, 4.1f), new(0.3f, 4.1f), new(0, 3.7f)],
        Parts =
        [
            new("Engine", "drill-engine", 1.5f, 0.1f, 3)
            {
                Twice = true, Area = new(0, 0, 0.7f), Phase = 0, Share = 0.27f, Muzzle = new(0, -0.5f), Sway = (4, 1.9f),
            },
            new("Marrow", "drill-marrow", 0, -0.95f, 5) { Area = new(0, 0, 0.6f), Phase = OpenPhase, Share = 0.46f, Muzzle = new(0, 0), Beat = (0.1f, 0.9f) },
            new("ConeR", null, 0, -0.3f, 0) { More = static () => Half(1) },
            new("ConeL", null, 0, -0.3f, 0) { More = static () => Half(-1) },
            new("Mount", "drill-mount", 0, 0.2f, 10) { Muzzle = new(0, -0.1f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Engine"), BossAttacks.Curtain("Engine"), BossAttacks.Splinters("Mount")],
            [BossAttacks.Fan("Marrow", ways: 5) with { Times = 3 }, Bore, BossAttacks.Corkscrew("Marrow")],
        ],
        Finish = (boss, body) =>
        {
            var drill = new Drill { furrow = new(), tracks = [Drill.Track(1), Drill.Track(-1)] };
            body.Add(Furrow.Of(drill.furrow, 0.4f, difficulty == 3 ? 7 : 2.6f));
            body.Add(drill);
            foreach (var track in drill.tracks)
                boss.Transform.Parent.Host.Add(track);
        },
    };

    static BossAttack Bore => BossAttacks.Do("Marrow", static hub => hub.owner.InChildren<Drill>().Bore()) with
    {
        Gesture = Gestures.Swell,
        Rest = Drill.Sign + Drill.Length + 1,
    };

    /// <summary>One side of the cone: no shot gets through.</summary>
    static SceneObject Half(int side)
    {
        var half = new SceneObject("Half", Layers.Enemy, tag: "Ebull")
        {
            new SpriteRenderer("bosses/drill-cone") { FlipX = side < 0, Order = 8 },
            new BoxCollider(0.62f, 1.7f, new(0.3f * side, -0.72f), -14 * side),
            new WKObstructor(),
            new Opening { side = side },
        };
        return half;
    }

    /// <summary>Swings a half aside once the cone has split, and back for as long as it bores.</summary>
    sealed class Opening : Component
    {
        const float Degrees = 30, Aside = 0.34f, Seconds = 0.9f;

        public int side;

        bool isOpen;

        protected override void OnFrame()
        {
            var opens = InParents<WKBossController>() is { currentPhase: >= OpenPhase } boss && boss.InChildren<Drill>() is { isBoring: false };
            if (opens == isOpen)
                return;
            isOpen = opens;
            Transform.LocalTurnTo(isOpen ? Degrees * side : 0, Seconds).With(Ease.InOutQuad);
            Transform.LocalMoveTo(new(isOpen ? Aside * side : 0, 0), Seconds);
        }
    }

    /// <summary>Down one side of the field, along its lower edge and up the other side; a line shows the way first.</summary>
    sealed class Drill : BossTrick
    {
        public const float Sign = 1.3f, Length = 4.8f;
        const float Side = 2.7f, Top = 3.4f, Bottom = -6.3f, Return = 0.7f;

        public Furrow furrow;
        public SceneObject[] tracks;
        public bool isBoring;

        Vector2 before;

        public static SceneObject Track(int side) => Rail.Track(loop: false, [.. Way(side)]);

        public void Bore()
        {
            // In the haste of the harder difficulties its turn may come again too soon.
            if (!isBoring)
                Run(Go(Rand.Range(0, 2)));
        }

        protected override void OnDisabled()
        {
            isBoring = false;
            furrow.Cut(false);
            foreach (var track in tracks)
                if (track != null)
                    track.SetActive(false);
        }

        /// <summary>Its tip leads.</summary>
        protected override void OnFrame()
        {
            var way = Transform.Position - before;
            before = Transform.Position;
            if (furrow.IsCutting && way.LengthSquared() > 1e-6f)
                Transform.Rotation = QorUtil.GetZangleFromTwoPosition(way, default);
        }

        static Vector2[] Way(int side) =>
        [
            new(-Side * side, Top), new(-Side * side, Bottom + 1), new(-(Side - 1) * side, Bottom),
            new((Side - 1) * side, Bottom), new(Side * side, Bottom + 1), new(Side * side, Top),
        ];

        IEnumerator<Wait> Go(int chosen)
        {
            isBoring = true;
            tracks[chosen].SetActive(true);
            yield return Sign;
            furrow.Cut(true);
            Transform.MoveAlong(Way(chosen == 0 ? 1 : -1), Length).With(Ease.Linear);
            yield return Length;
            isBoring = false;
            furrow.Cut(false);
            tracks[chosen].SetActive(false);
            Transform.LocalTurnTo(0, Return);
            Transform.LocalMoveTo(default, Return);
        }
    }
}
