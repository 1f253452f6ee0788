/*
 * Builds gallery scenes in which shots fire over and over or bullets are laid out to compare. Most
 * pages only describe named shots and leave the rest to Page, which completes each shot, gives it
 * a place in a grid, a target and a QorShotCtrl of its own. The page on guns wires its four places
 * by hand, because there the parts must refer to each other. The bullet pages build templates
 * directly, without a shot. Two small components add movement over time: one drifts a target from
 * side to side, the other switches the speed of the game.
 */
namespace Torvane;

/// <summary>The gallery's pages on bullet patterns: each kind of shot fires in a place of its own, at a drifting target where it aims.</summary>
static class PatternPages
{
    /// <summary>
    /// A page sets here what shapes the pattern. Page writes _InitialPooling, _AutoReleaseTime,
    /// autoReleaseByScaleDur and _TargetTransform afterwards, so a value given for one of these
    /// here would be overwritten.
    /// </summary>
    [GalleryPage("Patterns/Fans")]
    static SceneObject Fans() => Page(
        ("fan", new QorNwayShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 15, _NextLineDelay = 0.25f }),
        ("fan, aimed", new QorNwayLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 9, _WayNum = 3, _Aiming = true, _BulletSpeed = 3, _NextLineDelay = 0.3f,
        }),
        ("spread", new QorSpreadNwayShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 28, _WayNum = 7, _BulletSpeed = 3.2f }),
        ("overtaking", new QorOverTakeNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 21, _WayNum = 7, _BulletSpeed = 1.3f, _DiffSpeed = 0.8f, _ShiftAngle = 3, _NextLineDelay = 0.35f,
        }));

    [GalleryPage("Patterns/Sweeps")]
    static SceneObject Sweeps() => Page(
        ("sweeping", new QorWavingNwayShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 90, _WayNum = 3, _WaveRangeSize = 90, _WaveSpeed = 7, _BetweenAngle = 12, _NextLineDelay = 0.07f,
        }),
        ("snaking", new QorSinWaveBulletNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 24, _BetweenAngle = 16, _WaveRangeSize = 70, _NextLineDelay = 0.16f,
        }),
        ("spread, blades", new QorSpreadNwayShot { _BulletPrefab = EnemyBulls.Blade, _BulletNum = 6, _WayNum = 3, _BetweenAngle = 28, _BulletSpeed = 2.2f }),
        ("turning", new QorNwayShot { _BulletPrefab = EnemyBulls.Star, _BulletNum = 10, _BetweenAngle = 25, _AccelerationTurn = 60, _NextLineDelay = 0.5f }));

    [GalleryPage("Patterns/Blossoms")]
    static SceneObject Blossoms() => Page(
        ("three to seven", new WKQorSpreadNwayShot { _BulletPrefab = EnemyBulls.Orb, bulletNumRange = [3, 7], _BetweenAngle = 14 }),
        ("opening", new WKQorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 18, _WayNum = 9, _TotalAngle = 90, _AccelerationTurn = -40, _FlipHalfTurn = true,
        }),
        ("snaking", new WKQorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Star, _BulletNum = 7, _WayNum = 7, _BetweenAngle = 20, _SineWaveSpeed = 1, _SineWaveRangeSize = 50,
        }),
        ("seeking", new WKQorSpreadNwayShot
        {
            _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 4, _WayNum = 4, _BetweenAngle = 40, _HomingAngleSpeed = 70, randomAngleOffset = 10,
        }));

    /// <summary>
    /// Of these four only the ring with a gap has LockOn in its type name, so it alone gets a
    /// target that can be seen.
    /// </summary>
    [GalleryPage("Patterns/Rings")]
    static SceneObject Rings() => Page(
        ("ring", new QorCircleShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 18, useRandomAngle = true }),
        ("ring with a gap", new QorHoleCircleLockOnShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 40, _HoleSize = 60 }),
        ("ring, one by one", new QorCircleShot { _BulletPrefab = EnemyBulls.Star, _BulletNum = 16, _BetweenDelay = 0.05f }),
        ("ring that waits", new QorCircleShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 14, _BulletSpeed = 2.6f, _UsePauseAndResume = true, _PauseTime = 0.3f, _ResumeTime = 0.8f,
        }));

    [GalleryPage("Patterns/Spirals")]
    static SceneObject Spirals() => Page(
        ("spiral", new QorSpiralShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 60, _ShiftAngle = 17, _BetweenDelay = 0.04f }),
        ("four arms", new QorSpiralMultiShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 120, _ShiftAngle = 7, _BetweenDelay = 0.07f }),
        ("turning fan", new QorSpiralNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 60, _WayNum = 3, _ShiftAngle = 18, _BetweenAngle = 8, _NextLineDelay = 0.1f,
        }),
        ("turning fans", new QorSpiralMultiNwayShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 108, _SpiralWayNum = 3, _WayNum = 3, _ShiftAngle = 4, _BetweenAngle = 8, _NextLineDelay = 0.16f,
        }));

    [GalleryPage("Patterns/Streams")]
    static SceneObject Streams() => Page(
        ("stream", new QorLinearShot { _BulletPrefab = EnemyBulls.Needle, _Angle = 180, _BulletSpeed = 4, _BulletNum = 14 }),
        ("stream, aimed", new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletSpeed = 4, _BulletNum = 14, _Aiming = true }),
        ("seeking", new QorHomingShot
        {
            _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 4, _BulletSpeed = 2.4f, _HomingAngleSpeed = 120, angleOffset = 70, _BetweenDelay = 0.3f,
        }),
        ("heavy", new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Heavy, _Angle = 180, _BulletSpeed = 1, _AccelerationSpeed = 2, _BulletNum = 2, _BetweenDelay = 0.8f,
        }));

    [GalleryPage("Patterns/Chance")]
    static SceneObject Chance() => Page(
        ("spray", new QorRandomShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 60, _RandomRangeSize = 90, _RandomDelayMax = 0.03f }),
        ("burst", new QorRandomShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 24, _RandomDelayMax = 0 }),
        ("turning spray", new QorRandomSpiralShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 70, _ShiftAngle = 9, _RandomDelayMax = 0.03f }),
        ("turning sprays", new QorRandomSpiralMultiShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 80, _ShiftAngle = 9, _RandomRangeSize = 12, _RandomDelayMin = 0.05f,
        }));

    /// <summary>
    /// A picture is text with its rows parted by line breaks: a star stands for a bullet, a dot for
    /// a gap. "****...****" is thus a single row of four bullets, a hole three wide, and four
    /// bullets more.
    /// </summary>
    [GalleryPage("Patterns/Pictures")]
    static SceneObject Pictures() => Page(
        ("wall with a gap", new QorPaintShot { _BulletPrefab = EnemyBulls.Orb, _PaintDataText = "****...****", _BetweenAngle = 9 }),
        ("heart", new QorPaintShot { _BulletPrefab = EnemyBulls.Pearl, _BetweenAngle = 7, _NextLineDelay = 0.11f, _PaintDataText = Heart }),
        ("arrow, aimed", new QorPaintLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BetweenAngle = 7, _NextLineDelay = 0.12f, _PaintDataText = "*...*\n.*.*.\n..*..",
        }),
        ("fan that bends", new QorNwayShot
        {
            _BulletPrefab = EnemyBulls.Orb, _BulletNum = 30, _BetweenAngle = 30, _WayNum = 3, _AccelerationTurnRange = [-90, 90], _NextLineDelay = 0.12f,
        }));

    /// <summary>What a gun may have besides: a barrel that turns to each bullet, muzzles that are chosen, and bombs that it sets off.</summary>
    [GalleryPage("Patterns/Guns")]
    static SceneObject Guns()
    {
        var page = new SceneObject("Guns") { new Field(), new StarBackground() };

        // The muzzle is a child of the barrel, so it swings along when the barrel turns as
        // gunPivot. Only the picture is turned by 180 degrees, in an object of its own, which
        // leaves the barrel's axes and the muzzle's offset of 0.45 alone.
        SceneObject muzzle = new("Muzzle", at: new(0, 0.45f)), barrel = new("Barrel")
        {
            new SceneObject("Look", turn: 180) { new SpriteRenderer("enemies/bastion-gun") { Order = 4 } }, muzzle,
        };
        var turning = Gun(new QorWavingNwayShot
        {
            _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 40, _WayNum = 1, _WaveRangeSize = 120, _WaveSpeed = 5, _NextLineDelay = 0.08f,
        });
        (turning.gunPivot, turning.shotOrigin, turning.muzzleContainer, turning.prefabMuzzleFlash) = (barrel.Transform,
            muzzle.Transform, muzzle.Transform, Content.Load("Enemies/Muzzle"));
        // Kept in a variable because the next place needs this same control.
        var timing = new QorShotCtrl { _ShotList = [new(turning, 4)] };
        Place("turns to its bullets", new(-1.75f, 3), new("Tower") { new SpriteRenderer("enemies/tower") }, barrel, new("Gun") { turning, timing });

        var follower = Gun(new QorCircleShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 12 });
        var control = new QorShotCtrl { _ShotList = [new(follower, 1)] };
        // Hands over the first place's control, the one that the label "as often as that one"
        // speaks of. The first place must therefore be built before this one.
        control.SetShoot(timing);
        Place("as often as that one", new(1.75f, 3), new SceneObject("Gun") { new SpriteRenderer("enemies/gunner"), follower, control });

        SceneObject[] muzzles = [new("1", at: new(-0.9f, 0)), new("2"), new("3", at: new(0.9f, 0))];
        foreach (var one in muzzles)
            one.Add(new SpriteRenderer("enemies/mine") { Size = new(0.4f) });
        var shot = Gun(new QorLinearShot { _BulletPrefab = EnemyBulls.Needle, _Angle = 180, _BulletSpeed = 3, _BulletNum = 1 });
        // The points come from the muzzles array in its order, so index 0 is the muzzle named "1"
        // at x = -0.9 and index 2 the one named "3" at x = 0.9.
        var chosen = new WKShuffleShot { shot = shot, shotPoints = [.. muzzles.Select(static one => one.Transform)] };
        Place("muzzle by number", new(-1.75f, -2), [.. muzzles, new SceneObject("Gun") { chosen, new SceneObject("Shot") { shot } }]);
        // The lambda below captures this counter, so it lives on between calls. With three muzzles
        // the index runs 0, 1, 2, 0 and so on, and the remainder keeps it inside the array.
        var next = 0;
        chosen.Every(0.5f, 0.5f, () => chosen.ShootFromIndex(next++ % muzzles.Length));

        var layer = MireTemplates.Laying(3);
        // One particle per burst with no speed makes a single ring that stays in place, grows from
        // a fifth of its size to the full 1.4 in 0.4 seconds and fades as it does. It does not
        // play on its own, since PlayOnEnable is off; the blast refers to it as fxExplosion.
        var flash = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.4f, Size = 1.4f,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = new Gradient(Color.White, Color.Hex("#FF8AC0")).Fade((0, 1), (1, 0)),
        };
        layer.liteExp = new() { isEnemy = true, radius = 0.5f, fxExplosion = flash, instanceCount = 3, acExplosion = "Small Explosion 2" };
        layer.aSrcShot = new() { Clip = "Zap" };
        // Setting a field on the layer does not put the part into the scene. The launcher, the
        // laser, the sound, the blast and its flash are therefore added to objects here as well,
        // and a new part needs both steps.
        Place("bombs with a blast", new(1.75f, -2), new("Gun") { layer, layer.bombLauncher, layer.lrLaser, layer.aSrcShot }, new("Blast")
        {
            layer.liteExp, new SceneObject("Flash") { flash },
        });
        layer.Every(0.5f, 5, () => layer.Run(MireTemplates.LayAndZap(layer)));
        return page;

        // A local function because it adds to this page. It puts the name 1.3 above the place, the
        // same distance that Page uses.
        void Place(string name, Vector2 at, params SceneObject[] parts)
        {
            page.Add(new SceneObject("Place", at: at) { parts });
            page.Add(Name(name, at + new Vector2(0, 1.3f)));
        }
    }

    /// <summary>
    /// Changes the given shot and returns that same object under its own type, so a caller can
    /// describe a shot and finish it in one expression and still reach the fields of its class,
    /// such as gunPivot. Shots on the guns page do not pass through Page, so their pooling and
    /// release are set here.
    /// </summary>
    static T Gun<T>(T shot) where T : QorBaseShot
    {
        (shot._InitialPooling, shot._UseAutoRelease, shot._AutoReleaseTime) = (false, true, 1.5f);
        return shot;
    }

    /// <summary>Two seconds as usual, one and a quarter slowly.</summary>
    [GalleryPage("Patterns/Slow motion")]
    static SceneObject SlowMotion()
    {
        var page = Page(
            ("ring", new QorCircleShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 18, useRandomAngle = true }),
            ("seeking", new QorHomingShot
            {
                _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 4, _BulletSpeed = 2.4f, _HomingAngleSpeed = 120, angleOffset = 70, _BetweenDelay = 0.3f,
            }));
        page.Add(new Slowing());
        return page;
    }

    /// <summary>The kinds of bullets, large enough to compare.</summary>
    [GalleryPage("Patterns/Bullets")]
    static SceneObject Bullets() =>
        Show(EnemyBulls.Orb, EnemyBulls.Pearl, EnemyBulls.Needle, EnemyBulls.Blade, EnemyBulls.Star,
            EnemyBulls.Seeker, EnemyBulls.Heavy, EnemyBulls.Iron, EnemyBulls.Bodkin);

    /// <summary>The bullets that take no life.</summary>
    [GalleryPage("Patterns/Hollow bullets")]
    static SceneObject Hollow() =>
        Show(EnemyBulls.Numb, EnemyBulls.Dizzy, EnemyBulls.Flake, EnemyBulls.Ice, EnemyBulls.Fear,
            EnemyBulls.Jam, EnemyBulls.Disrupt, EnemyBulls.Stun, Content.Load("EnemyBulls/Poison"));

    /// <summary>
    /// Builds each kind twice, once at 2.2 times its size and once at its real size to the lower
    /// right, because one built object cannot stand in two places. The name below is the template's
    /// own, in lower case.
    /// </summary>
    static SceneObject Show(params Template[] kinds)
    {
        var page = new SceneObject("Bullets") { new StarBackground() };
        for (var i = 0; i < kinds.Length; i++)
        {
            // Three columns at x = -2.2, 0 and 2.2, and rows that step down by 2.8. i / 3 divides
            // whole numbers, so i = 4 gives column 1 and row 1, which is (0, 0.2). Both callers
            // pass nine kinds and fill three rows, the last at y = -2.6.
            var at = new Vector2(i % 3 * 2.2f - 2.2f, 3 - i / 3 * 2.8f);
            page.Add(new SceneObject("Large", at: at, scale: 2.2f) { kinds[i].Build() });
            page.Add(new SceneObject("Real", at: at + new Vector2(0.9f, -0.6f)) { kinds[i].Build() });
            page.Add(Name(kinds[i].Name.ToLowerInvariant(), at + new Vector2(0, -1.1f)));
        }
        return page;
    }

    /// <summary>
    /// Six rows of eleven characters, each the same read from either side. Keep the rows equally
    /// long when you change the picture, or its halves no longer line up.
    /// </summary>
    const string Heart = "..**...**..\n.****.****.\n***********\n.*********.\n...*****...\n.....*.....";

    /// <summary>
    /// Finishes the shots that it is given, changing the objects themselves, and returns the page
    /// so that a caller can add more to it, as the slow motion page does. A shot object must not be
    /// used for two entries, since it gets one place and one target.
    /// </summary>
    static SceneObject Page(params (string Name, QorBaseShot Shot)[] shots)
    {
        var page = new SceneObject("Patterns") { new StarBackground() };
        for (var i = 0; i < shots.Length; i++)
        {
            var (name, shot) = shots[i];
            // Two columns at x = -1.75 and 1.75, and rows 5 apart from y = 2.9 down. For i = 3
            // that is (1.75, -2.1). Four shots fill two rows; a fifth would land at y = -7.1.
            var place = new Vector2(i % 2 * 3.5f - 1.75f, 2.9f - i / 2 * 5);
            shot._InitialPooling = false;
            shot._AutoReleaseTime = 1.5f;
            shot.autoReleaseByScaleDur = 0.25f;
            var target = new SceneObject("Target", at: place + new Vector2(0, -1.7f))
            {
                new SpriteRenderer("engine/scout") { Size = new(0.5f) }, new Drifting(),
            };
            // Every shot gets a target to refer to, even one that does not aim. Whether the target
            // is also part of the page is decided below.
            shot._TargetTransform = target.Transform;
            // The start delay grows by 0.2 from one gun to the next, so four guns begin at 0, 0.2,
            // 0.4 and 0.6 and not all at once.
            page.Add(new SceneObject("Gun", at: place)
            {
                new SpriteRenderer("enemies/gunner"), shot, new QorShotCtrl { _ShotList = [new(shot, 2)], _StartOnAwakeDelay = i * 0.2f },
            });
            // Only a target that is added to the page is drawn and drifts. The test is for a
            // QorHomingShot or for "LockOn" in the name of the type, so renaming a shot class can
            // change what is shown here.
            if (shot is QorHomingShot || shot.GetType().Name.Contains("LockOn"))
                page.Add(target);
            page.Add(Name(name, place + new Vector2(0, 1.3f)));
        }
        return page;
    }

    /// <summary>
    /// The scale brings the label's units down to those of the scene: a text size of 30 becomes
    /// 0.3.
    /// </summary>
    static SceneObject Name(string text, Vector2 at) => new("Name", at: at, scale: 0.01f) { new Label(text, 30, Color.Hex("#BFF3FF")) };

    sealed class Drifting : Component
    {
        /// <summary>
        /// Where the target stood at the start. Each frame is worked out from this point and not
        /// from the last position, so the drift cannot add up and carry the target away.
        /// </summary>
        Vector2 middle;

        protected override void OnBegin() => middle = Transform.Position;

        /// <summary>
        /// Swings up to 1.2 to either side of the middle. With the factor 1.5 a full swing takes 2π
        /// / 1.5, about 4.2 seconds.
        /// </summary>
        protected override void OnFrame() => Transform.Position = middle + new Vector2(MathF.Sin((float)Time.SinceLoad * 1.5f) * 1.2f, 0);
    }

    sealed class Slowing : Component
    {
        SlowMotionVeil veil;

        protected override void OnBegin()
        {
            veil = Content.Load("Effects/SlowMotionVeil").Make<SlowMotionVeil>(parent: Transform);
            Run(Alternate());
        }

        IEnumerator<Wait> Alternate()
        {
            // Runs without end and starts at normal speed. The game's speed and the veil are set
            // in the same step, before the wait, so they change together.
            for (var slow = false; ; slow = !slow)
            {
                Time.Scale = slow ? ItemManager.rate_Slow_Motion : 1;
                veil.Show(slow);
                // Waits in real time, because Time.Scale has just been changed. A wait in game
                // time would itself be stretched while the game runs slowly, and the slow part
                // would last longer than maxSlowMotionDur.
                yield return Wait.Real(slow ? GameManager.maxSlowMotionDur : 2);
            }
        }
    }
}
