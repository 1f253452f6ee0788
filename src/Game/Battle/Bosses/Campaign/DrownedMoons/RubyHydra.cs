/*
 * Builds a boss whose three phases belong to one head each, and makes the heads lunge, sleep and
 * wake. Design lists the parts and attacks; Wire runs as its Finish step and adds what needs the
 * finished heads: a Snapping and a Neck for each face, and the shared manager that moves the turn
 * on. When a head dies, its invokeOnDes first calls that manager's step and then lets Waking
 * refresh the faces. A Snap attack looks up the Snapping on its head by part name, so it works
 * only after Wire has run.
 */
namespace Torvane;

/// <summary>
/// The boss of level 48: three heads that take turns. While one fights the others sleep, and nothing reaches them. Its neck is long: it snaps at the ship,
/// and where it has missed it lies before the ship's guns.
/// </summary>
static class RubyHydra
{
    /// <summary>
    /// Where the necks leave the body, in the order of the heads: the head at x 1.9 hangs from x
    /// 0.84, its mirror at -1.9 from -0.84, and the third from the middle.
    /// </summary>
    static readonly Vector2[] necks = [new(0.84f, -0.26f), new(-0.84f, -0.26f), new(0, -0.46f)];

    /// <summary>
    /// The shares of the heads add up to 1: 0.3 + 0.3 + 0.4 as a rule, and 0.3 + 0.3 + 0.25 + 0.15
    /// on difficulty 3, where the third head gives up what the fourth takes. The attacks of a phase
    /// name only the head of that phase, and none names Head4.
    /// </summary>
    [Boss(48)]
    static BossDesign Design(int difficulty) => new("RubyHydra")
    {
        Light = "#FF8A4A",
        Size = new(2.4f, 2.4f),
        Way = [new(0, 3.6f), new(-0.6f, 3.9f), new(0.6f, 3.9f), new(0, 3.4f)],
        Parts =
        [
            new("Trunk", "hydra-trunk", 0, 0.3f, 8) { Beat = (0.02f, 2.2f) },
            Head(1, 1.9f, -0.9f, 0.3f),
            Head(2, -1.9f, -0.9f, 0.3f),
            Head(3, 0, -1.7f, difficulty == 3 ? 0.25f : 0.4f) with { Size = 1.15f },
            // On Crazy the first one grows back while the last one fights.
            .. difficulty == 3 ? [Head(4, 1.9f, -0.9f, 0.15f) with { Phase = 2, Size = 0.9f }] : Array.Empty<BossPart>(),
        ],
        Phases =
        [
            [BossAttacks.Needles("Head1") with { Times = 2 }, Snap("Head1"), BossAttacks.Tide("Head1")],
            [BossAttacks.Fan("Head2", ways: 6), Snap("Head2"), BossAttacks.Chase("Head2")],
            [BossAttacks.Weave("Head3"), Snap("Head3"), BossAttacks.Whirl("Head3").Then(BossAttacks.Needles("Head3", 6))],
        ],
        Finish = Wire,
    };

    /// <summary>
    /// Head n belongs to phase n - 1. Head4 would so land in phase 3, for which there are no
    /// attacks, and Design therefore sets its Phase to 2. The second sway value grows with the
    /// number, 2.4 for the first and 3.2 for the third, so the heads do not swing in step.
    /// </summary>
    static BossPart Head(int number, float x, float y, float share) => new("Head" + number, "hydra-head", x, y, 12 + number)
    {
        Area = new(0, 0, 0.62f), Phase = number - 1, Share = share, Muzzle = new(0, -0.68f), Sway = (7, 2 + 0.4f * number), More = () => Face(number == 1),
    };

    /// <summary>
    /// The gesture is empty because Snapping moves the head itself. Lasts is taken from there, 1 +
    /// 0.22 + 0.35 + 0.6 = 2.17 seconds, so the attack stays as long as the lunge when one of those
    /// times changes.
    /// </summary>
    static BossAttack Snap(string head) => BossAttacks.Do(head, hub => hub.Transform.Find(head).Host.Get<Snapping>().Snap()) with
    { Gesture = static (_, _, _, _) => { }, Warning = 0.4f, Lasts = Snapping.Length, Rest = 1.2f };

    /// <summary>Asleep it keeps its eyes closed.</summary>
    static SceneObject Face(bool isFirst) => new("Face")
    {
        new WKBossShotSet { animNames = ["Asleep", "Asleep", "Asleep"] },
        new SceneObject("Aura", active: isFirst)
        {
            new SpriteRenderer("engine/glow") { Size = new(3), Color = Color.Hex("#FF3A3A").Fade(0.55f), Look = new() { Additive = 1 }, Order = 9 },
        },
        new SceneObject("Eyes", active: false) { new SpriteRenderer("bosses/hydra-eyes") { Order = 18 } },
        new Animator
        {
            new Clip("Asleep", 3, loop: true).Show("Eyes", (0, false)),
            new Clip("Awake", 1.2f, loop: true).Show("Eyes", (0, true)).Scale("Eyes", (0, 1), (0.1f, 1.25f), (0.5f, 1), (1.2f, 1)),
        },
    };

    /// <summary>Ties the heads to the trunk, and lets each death wake the next one.</summary>
    static void Wire(WKBossController boss, SceneObject body)
    {
        WKBaseModule[] heads = [boss.phase0Objs[0], boss.phase1Objs[0], boss.phase2Objs[0]];
        // The index in this list serves as the number of the head less one, so the faces have to
        // come in the order of Parts.
        var faces = body.AllInChildren<WKBossShotSet>(inactive: true);
        var turns = new WKBossShotSetManager { shotSets = [.. faces] };
        var waking = new Waking { faces = turns.shotSets };
        body.Add(turns);
        body.Add(waking);
        for (var i = 0; i < faces.Count; i++)
        {
            // On difficulty 3 there are four faces but three turns: face 3 gets Min(3, 2) = 2 and
            // wakes together with the third head.
            var turn = Math.Min(i, heads.Length - 1);
            faces[i].anim = faces[i].Get<Animator>();
            var snapping = new Snapping();
            // The marks hang on the boss's parent and not on the head, so they stay in place while
            // the head moves.
            boss.Transform.Parent.Host.Add(snapping.mark);
            boss.Transform.Parent.Host.Add(snapping.way);
            faces[i].Transform.Parent.Host.Add(snapping);
            // There is one name for each phase, and all start as Asleep. The second head ends up
            // with Asleep, Awake, Asleep.
            faces[i].animNames[turn] = "Awake";
            faces[i].modules = heads;
            faces[i].phaseActivateObjects = Steps(turn);
            // For the last turn this is Steps(3), which matches no entry, so no step puts that
            // light out.
            faces[i].phaseDeactivateObjects = Steps(turn + 1);
            var neck = new Neck
            {
                head = faces[i].Transform.Parent,
                chain = new()
                {
                    linkCount = 8, linkLength = turn == 2 ? 0.12f : 0.15f, lr = new("bosses/hydra-neck", 0.34f) { TextureLength = 0.64f, Order = 10 },
                },
            };
            // The modulo gives the fourth head the root of the first, as 3 % 3 is 0.
            body.Add(new SceneObject("Neck", at: necks[i % necks.Length]) { neck, neck.chain, neck.chain.lr });

            // Its light goes on with one step, and off with the next.
            WKBossShotSet.Objects[] Steps(int step) =>
                [
                    .. Enumerable.Range(0, heads.Length)
                        .Select(at => new WKBossShotSet.Objects { gameObjects = at == step ? [faces[i].Transform.Find("Aura").Host] : [] }),
                ];
        }
        for (var i = 0; i < heads.Length; i++)
        {
            var next = new WKBossShotSet_DieNextPhase { manager = turns, toPhase = i + 1, modules = [heads[i]] };
            body.Add(next);
            // Handlers run in the order in which they were added. OnDie has to come first, so that
            // Look plays the faces for the new turn and not for the old one.
            heads[i].invokeOnDes += next.OnDie;
            heads[i].invokeOnDes += waking.Look;
        }
    }

    /// <summary>Opens the eyes of the one whose turn it is.</summary>
    sealed class Waking : Component
    {
        public WKBossShotSet[] faces;

        /// <summary>
        /// No head has died yet at the start, so the first look has to come from here.
        /// </summary>
        protected override void OnBegin() => Look();

        public void Look()
        {
            foreach (var face in faces)
                face.Play(null);
        }
    }

    /// <summary>Draws back, darts down to where the ship was, and comes home. Its lane is marked until then.</summary>
    sealed class Snapping : Component
    {
        public const float Length = Aim + Dart + Lies + Return;
        const float Aim = 1, Dart = 0.22f, Lies = 0.35f, Return = 0.6f, Edge = 2.9f, Floor = -5.3f, Below = 1.5f;

        public readonly SceneObject mark = Warnings.Spot(1.8f), way = Warnings.Line(1, Color.Hex("#FF5A4A"), width: 1.3f);

        /// <summary>
        /// The local place to return to. It holds a useful value only while isOut is true, as
        /// SnapAt sets both together.
        /// </summary>
        Vector2 home;
        bool isOut;

        public void Snap()
        {
            // A head that is already out ignores the call, or else home would be overwritten with
            // a place halfway down. Without a ship nothing happens.
            if (!isOut && PlayerController.Instance is { } ship)
                Run(SnapAt(ship.Transform.Position));
        }

        /// <summary>
        /// A head switched off in the middle of a lunge is put back at once. Its marks hang
        /// elsewhere and would otherwise stay lit.
        /// </summary>
        protected override void OnDisabled() => ComeHome();

        void ComeHome()
        {
            Warn(false);
            if (!isOut)
                return;
            isOut = false;
            Tweens.Stop(Transform);
            Transform.LocalPosition = home;
        }

        void Warn(bool isOn)
        {
            mark.SetActive(isOn);
            way.SetActive(isOn);
        }

        IEnumerator<Wait> SnapAt(Vector2 ship)
        {
            (isOut, home) = (true, Transform.LocalPosition);
            var part = Get<WKBaseModule>();
            // Only the ship's x counts, held within 2.9 of the middle: a ship at x 3.4 gives a
            // strike at (2.9, -5.3). The point is fixed before the head draws back, so the ship
            // has that second to leave it.
            Vector2 prey = new(Math.Clamp(ship.X, -Edge, Edge), Floor);
            mark.Transform.Position = prey;
            Warnings.Span(way.Transform, Transform.Position, prey - new Vector2(0, Below)); // nobody hides under it
            Warn(true);
            Transform.LocalMoveTo(home + new Vector2(0, 0.5f), Aim).With(Ease.OutQuad);
            yield return Aim;
            // The head may have died during the wait; then it leaves out the dart and goes
            // straight home.
            if (!part.isDead)
            {
                // The prey is a place on the field, so this move is in world coordinates, while
                // drawing back and returning are local and go along with the body.
                Transform.MoveTo(prey, Dart).With(Ease.InQuad);
                yield return Dart;
                SoundManager.instance.PlaySoundFx("Hit Metal");
                part.parentBossController.animEvent.OnMiniShakeScreen(0.2f);
                yield return Lies;
                Transform.LocalMoveTo(home, Return).With(Ease.InOutQuad);
                yield return Return;
            }
            ComeHome();
        }
    }

    /// <summary>Leads the end of a neck to its head, as long as that is there.</summary>
    sealed class Neck : Component
    {
        public Transform head;
        public WKChain chain;

        protected override void OnFrame()
        {
            // The test also fails when the head has no module. A dead head no longer leads its
            // neck. The 0.3 puts the joint above the middle of the head.
            if (chain.lastNode != null && head.Host.Get<WKBaseModule>() is { isDead: false })
                chain.lastNode.Position = head.Position + new Vector2(0, 0.3f);
        }
    }
}
