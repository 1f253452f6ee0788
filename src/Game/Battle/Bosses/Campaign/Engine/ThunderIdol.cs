/*
 * Describes a boss of two phases, first the fists and then the head, and builds the lightning
 * storm of the second. Plant has a Brood set a pylon at each living fist. Balls arms a storm of
 * one or two matrices, which send out balls made from the ThunderBall template. Each ball carries
 * a Fuse, which draws a thin line to the boss while the ball lies waiting. Finish adds the Brood
 * that Plant needs and ties the head's gate attack to the death of a fist.
 */
namespace Torvane;

/// <summary>
/// The boss of level 152: a stone face with the fists of a giant. They plant rods, which leave lightning where they fall; then the face sends balls
/// of lightning over the field, and strikes them in turn.
/// </summary>
static class ThunderIdol
{
    /// <summary>
    /// Counted from 0: Pebbles is 0, Plant is 1 and the gate is 2. Reordering that list means
    /// changing this number, or the fists would switch another attack off and on.
    /// </summary>
    const int HeadGate = 2; // its place among the attacks of the first phase

    /// <summary>
    /// A part with Twice counts for both sides, so the shares add up to 1: 0.56 for the head and 2
    /// × 0.22 for the fists.
    /// </summary>
    [Boss(152)]
    static BossDesign Design(int difficulty) => new("ThunderIdol")
    {
        Light = "#C88AFF",
        Size = new(3, 2.6f),
        Parts =
        [
            new("Crown", "idol-crown", 0, 0.55f, 0) { Sway = (1.5f, 4) },
            new("Shoulder", "idol-shoulder", 1.25f, -0.1f, 3) { Twice = true, Size = 0.8f, Sway = (3, 2.8f) },
            new("Head", "idol-head", 0, 0, 6) { Area = new(0, 0, 1.6f, 2), Phase = 1, Share = 0.56f, Muzzle = new(0, -0.8f) },
            new("Fist", "idol-fist", 2.1f, -0.5f, 10)
            {
                Twice = true, Area = new(0, 0.1f, 1.05f, 1.1f), Phase = 0, Share = 0.22f, Muzzle = new(0, -0.6f), Sway = (4, 2.3f),
            },
        ],
        Phases =
        [
            [Pebbles, Plant, BossAttacks.Gate("Head")],
            [
                BossAttacks.Aim("Head", 5), Balls(difficulty), BossAttacks.Swirl("Head") with { Gesture = Gestures.Swell },
                BossAttacks.Status("Head", EnemyBulls.Disrupt),
            ],
        ],
        Finish = static (boss, body) =>
        {
            body.Add(new Brood { template = "EnemyPlantedPylon" });
            // Its head sleeps until the first fist falls.
            foreach (var fist in boss.phase0Objs)
            {
                // Both fists carry the same index, so either of them puts the gate to sleep and
                // whichever falls first wakes it.
                fist.disableShotOnEnable = fist.enableShotOnDes = HeadGate;
                fist.invokeOnDes += () =>
                {
                    // Roars only while another part of the phase lives; the fall of the last fist
                    // leads into the next phase without this sound.
                    if (!boss.isAllPhaseChildrenDead)
                        boss.animEvent.OnPlayAudio("Roar");
                };
            }
        },
    };

    /// <summary>
    /// Seven orbs at most 0.14 seconds apart need no more than 7 × 0.14 = 0.98 seconds, which fits
    /// into the 1.2 that the attack lasts. Their random speeds of 2 to 2.9 pull the volley apart on
    /// its way.
    /// </summary>
    static BossAttack Pebbles => new("Fist", static () => new QorRandomLockOnShot
    {
        _BulletPrefab = EnemyBulls.Orb, _BulletNum = 7, _RandomRangeSize = 80, _RandomSpeedMin = 2,
        _RandomSpeedMax = 2.9f, _RandomDelayMin = 0.07f, _RandomDelayMax = 0.14f, shotAudioClip = "Enemy Shot 3",
    })
    { Gesture = Gestures.Slam, InTurn = true, Between = 2.6f, Lasts = 1.2f, Rest = 1.8f };

    static BossAttack Plant => BossAttacks.Do("Fist", static hub =>
    {
        // One call serves both fists. A dead one is passed over, so with one fist left a single
        // pylon comes. The centre of the hit box is where the fist is at this moment, its sway
        // included.
        foreach (var fist in hub.owner.phase0Objs)
            if (!fist.isDead)
                hub.Get<Brood>().Bring(fist.hitBox.Bounds.Center);
    }) with
    { Gesture = Gestures.Slam, Rest = 2.4f };

    /// <summary>On Crazy there are twice as many. Half of them are struck in turn; the others pass their lightning on, and are struck at once.</summary>
    static BossAttack Balls(int difficulty) => new("Head", null)
    {
        Gesture = Gestures.Shiver, Warning = 1, Lasts = 7.4f, Rest = 1,
        Arm = () => difficulty == 3 ? new("Storm") { Matrix(4), Matrix(4, Chain()) } : new("Storm") { Matrix(6) },
    };

    /// <summary>Goes from ball to ball. It only shows where the harm is next.</summary>
    static WKBoxCol2DLine Chain()
    {
        var light = new LineRenderer("engine/lightning", 0.24f)
        {
            TextureLength = 1.8f, Jitter = 0.12f, Color = Color.Hex("#B88AFF").Fade(0.6f), Look = BossKit.Light, Order = 33,
        };
        var chain = new WKBoxCol2DLine { lr = light };
        // Nothing keeps this object in a variable, because Matrix finds it again through
        // chain.Host. It starts inactive, so no bolt shows before the chain is used.
        _ = new SceneObject("Chain", active: false) { chain, light, new BoxCollider(0.1f, 0.1f) };
        return chain;
    }

    /// <summary>
    /// Without a chain the balls are struck one after the other; with one, the lightning is passed
    /// along it. Balls asks for one plain matrix of 6, or on difficulty 3 for a plain and a chained
    /// one of 4 each.
    /// </summary>
    static SceneObject Matrix(int balls, WKBoxCol2DLine chain = null)
    {
        var matrix = new SceneObject("Matrix");
        // The matrix is its own spawn point, so the balls start where the storm is. Even seven
        // balls add up to 7 × 0.14 + 7 × 0.7 = 5.88 seconds of gaps; weigh longer gaps or more
        // balls against the 7.4 seconds that Balls lasts.
        matrix.Add(new WKBossLightningMatrix
        {
            prefabBall = Content.Load("Bosses/ThunderBall"), ballSpawnPoints = [matrix.Transform],
            maxBalls = [balls, balls + 1], spawnGap = 0.14f, detonateGap = 0.7f, nRows = 6, nCols = 4, cellWidth = 1.7f, line = chain,
        });
        // As a child of the matrix the chain moves and goes away with it.
        if (chain != null)
            matrix.Add(chain.Host);
        return matrix;
    }

    /// <summary>A thin line shows from the first moment where lightning will run.</summary>
    [Template("Bosses/ThunderBall")]
    static SceneObject Ball()
    {
        var strike = new LineRenderer("engine/lightning", 0.6f)
        {
            TextureLength = 1.8f, Jitter = 0.14f, Color = Color.Hex("#EED8FF"), Look = BossKit.Light, Order = 33,
        };
        var harm = new CircleCollider(0.5f);
        // The ball only refers to its line, collider and particles; the same instances have to be
        // added to the object below to be part of the scene. The flicker and the explosion do not
        // play on enable and wait for the ball to start them, while fxBall glows from the start.
        var ball = new WKBossLightningMatrix_Ball
        {
            explosionDur = 0.45f, flickerDur = 0.6f, moveSpeed = 3, lrDetonate = strike, col = harm,
            fxFlicker = new("engine/bolt")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(12)], From = Emitter.Circle(0.3f), Lifetime = (0.2f, 0.6f), Speed = 0, Size = (0.8f, 1.3f),
                Angle = (0, 360), Colors = new Gradient(Color.White, Color.Hex("#B88AFF")).Fade((0, 1), (1, 0)), Look = BossKit.Light, InWorld = false,
                Order = 33,
            },
            fxBall = new("engine/bolt")
            {
                Rate = 26, From = Emitter.Circle(0.12f), Lifetime = (0.08f, 0.18f), Speed = 0, Size = (0.5f, 0.9f), Angle = (0, 360),
                Colors = new Gradient(Color.White, Color.Hex("#B88AFF")).Fade((0, 1), (1, 0)), Look = BossKit.Light, InWorld = false, Order = 32,
            },
            fxExplosion = new("engine/ring")
            {
                PlayOnEnable = false, Loop = false, Bursts = [new(2)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.4f,
                Size = 1.3f, Sizes = new() { { 0, 0.2f }, { 1, 1 } },
                Colors = new Gradient(Color.White, Color.Hex("#A060FF")).Fade((0, 1), (1, 0)), Look = BossKit.Light, Order = 33,
            },
        };
        var mark = Warnings.Line(1, Color.Hex("#B88AFF"));
        return new("ThunderBall", Layers.EnemyBullet, tag: "Ebull")
        {
            ball, strike, harm,
            new SceneObject("Core") { new SpriteRenderer("engine/glow") { Size = new(0.9f), Color = Color.Hex("#C89AFF"), Look = BossKit.Light, Order = 31 } },
            new SceneObject("Ball") { ball.fxBall }, new SceneObject("Burst") { ball.fxExplosion }, new SceneObject("Flicker") { ball.fxFlicker }, mark,
            new Fuse { ball = ball, mark = mark },
        };
    }

    /// <summary>Lies between the boss and a ball that has come to rest, until that bursts.</summary>
    sealed class Fuse : Component
    {
        /// <summary>
        /// How near to its target a ball counts as lying still: at 0.29 it does, at 0.3 not yet.
        /// </summary>
        const float Resting = 0.3f;

        public WKBossLightningMatrix_Ball ball;
        public SceneObject mark;

        /// <summary>
        /// Clears a line left from earlier use, before the first late frame decides anew.
        /// </summary>
        protected override void OnEnabled() => mark.SetActive(false);

        protected override void OnLateFrame()
        {
            // The count is tested here because the line below takes the first boss from the list,
            // which would fail on an empty one. The mark is an object of its own, so hiding it
            // does not stop this component.
            var isWaiting = !ball.isBursting && Vector2.Distance(Transform.Position, ball.targetPos) < Resting && WKBossController.instances.Count > 0;
            mark.SetActive(isWaiting);
            // Done again each frame, since the boss moves while the ball lies still.
            if (isWaiting)
                Warnings.Span(mark.Transform, Transform.Position, WKBossController.instances[0].anim.Transform.Position);
        }
    }
}
