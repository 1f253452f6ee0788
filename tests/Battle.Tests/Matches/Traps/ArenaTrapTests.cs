/*
 * Checks the traps that the arena itself sets: how many kinds a level has, how often they come,
 * how long they warn, and that they go away again. Each test loads its own battle, and the trap
 * tests call Wake, which creates the TrapManager and puts the game into play. After that they
 * start a trap directly or wait for its timer, and watch the sprites, colliders and enemies in the
 * scene.
 */
namespace Torvane.Tests;

public class ArenaTrapTests
{
    static TrapManager Wake()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        return TrapManager.instance;
    }

    [Theory]
    [InlineData(149, 3)]
    [InlineData(163, 6)]
    [InlineData(183, 10)]
    [InlineData(152, 0)]
    [InlineData(148, 0)]
    public void Later_levels_bring_more_kinds_of_traps_and_boss_levels_none(int level, int kinds)
    {
        using var game = TestBattle.Load();
        GameManager.levelScene = level;
        var traps = Wake();
        game.Step(2);
        Assert.Equal(kinds, traps.maxTrapEnable);
        // Where no kind is allowed there is neither a time nor a choice to check.
        if (kinds > 0)
        {
            Assert.InRange(traps.timeNext, 35, 50);
            Assert.NotEqual(0, traps.randomTrap);
        }
    }

    /// <summary>Each is of another kind than the last, and does something.</summary>
    [Fact]
    public void Traps_of_late_levels_come_again_and_again()
    {
        using var game = TestBattle.Load();
        GameManager.levelScene = 183;
        LevelManager.Instance.On = false; // no waves
        var traps = Wake();
        (Player.Instance.canDie, PlayerController.Instance.shootBanned) = (false, true);
        game.Run(3);
        // A first entry with no real kind, so that the first trap too has something to be compared
        // with.
        List<(double When, int Kind)> found = [(Time.Now, -1)];
        Audio.Started += (sound, _, _) =>
        {
            if (sound.Name == GAMESTATE.SOUND_DANGER)
                found.Add((Time.Now, traps.randomTrap));
        };
        // Seven entries are the first one and six traps.
        while (found.Count < 7)
        {
            var before = found.Count;
            Assert.True(game.RunUntil(() => found.Count > before, 51));
            // Traps are 35 to 50 s apart, with a little tolerance. The first may seem to come
            // sooner, as its time had been running for 3 s when the list began.
            Assert.InRange(found[^1].When - found[^2].When, found.Count == 2 ? 30 : 34.9, 51);
            Assert.NotEqual(found[^2].Kind, found[^1].Kind);
            // Taken at the sound of danger: a sprite that was not there by then must appear within
            // 5 s.
            var seen = Seen().ToHashSet();
            Assert.True(game.RunUntil(() => Seen().Exists(sprite => !seen.Contains(sprite)), 5), $"Trap {found[^1].Kind} does nothing.");
        }
    }

    static List<SpriteRenderer> Seen() => Scenes.FindAll<SpriteRenderer>().FindAll(static sprite => sprite.Running && sprite.Host.Active);

    /// <summary>From the first sign on, wherever he stands, the player has a second to leave.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(7)]
    [InlineData(9)]
    public void A_trap_is_seen_for_a_second_before_it_can_hurt(int kind)
    {
        using var game = TestBattle.Load();
        game.Run(3);
        var traps = Wake();
        // What is there already is no sign of the trap, even if it shows the same picture.
        var before = Scenes.FindAll<Drawable>().ToHashSet();
        traps.ActiveTrap(kind);
        double signAt = -1, hurtAt = -1;
        for (var frame = 0; frame < 20 * 60 && hurtAt < 0; frame++)
        {
            game.Step();
            // Looked for before the harm, so a sign in the very frame of the harm gives 0 s and
            // fails. A sign at 4 s and harm at 5.2 s would pass.
            if (signAt < 0 && Scenes.FindAll<SpriteRenderer>().Any(sprite => !before.Contains(sprite) && Signs.Contains(sprite.Picture?.Path ?? "")))
                signAt = Time.Now;
            // A collider of the trap counts only within 6.4 of the middle, not while it is still
            // far above or below.
            if (Scenes.FindAll<Collider>().Any(area => area.Running && area.Host.Tag == "Ebull" && IsOfTrap(area.Transform) && MathF.Abs(area.Transform.Position.Y) < 6.4f))
                hurtAt = Time.Now;
        }
        Assert.True(hurtAt > 0, "It never hurts.");
        Assert.True(signAt > 0 && hurtAt - signAt >= 1, $"Seen at {signAt:F1}, hurts at {hurtAt:F1}.");
    }

    static readonly string[] Signs = ["effects/warning", "effects/chevron", "traps/pylon"];

    /// <summary>
    /// Goes up through the parents, since the collider may sit on a part of the trap. The beginning
    /// of a name is enough, so whatever is appended to it does no harm.
    /// </summary>
    static bool IsOfTrap(Transform at)
    {
        string[] hazards = ["FxTrapExplose", "BlackHole", "EnemyBomb", "TrapTotem", "TrapWallThunder", "Drone1_Gift"];
        for (; at != null; at = at.Parent)
            if (hazards.Any(name => at.Host.Name.StartsWith(name)))
                return true;
        return false;
    }

    [Fact]
    public void Ghosts_come_home_and_the_last_one_closes_the_portal()
    {
        using var game = TestBattle.Load();
        var ghosts = Wake().trapGhost;
        ghosts.Active(2);
        game.Run(12);
        Assert.True(ghosts.blackHole.Active);
        Assert.Equal(2, ghosts.listGhost.Count(ghost => ghost.Host.Active));
        // The portal must stay open until both ghosts are back; countHide then shows that neither
        // was missed.
        Assert.True(game.RunUntil(() => !ghosts.blackHole.Active, 20));
        Assert.Equal(2, ghosts.countHide);
    }

    [Fact]
    public void Wardens_fall_through_the_field_and_no_second_wave_comes_too_soon()
    {
        using var game = TestBattle.Load();
        var wings = Wake().trapEnemySpawn;
        Player.Instance.canDie = false;
        game.Step(3);
        wings.Active();
        game.Run(1);
        // Called again after only 1 s. At most 12 wardens may be there in the end, so this call
        // must not add a wave of its own.
        wings.Active();
        game.Run(2);
        var falling = GameManager.aliveEnemies.FindAll(enemy => enemy.isMiniWave);
        Assert.InRange(falling.Count, 4, 12);
        Assert.All(falling, enemy => Assert.True(enemy.isShield));
        Assert.True(game.RunUntil(() => !GameManager.aliveEnemies.Exists(enemy => enemy.isMiniWave), 6));
    }

    [Fact]
    public void A_hazard_sets_its_trap_until_the_wave_is_over()
    {
        using var game = TestBattle.Load();
        game.Run(3);
        var hazard = Content.Load("Hazards/BlackHoles").Make();
        int Holes() => Scenes.FindAll<BlackHole>().Count;
        Assert.True(game.RunUntil(() => Holes() > 0, 8));
        // Ends the source only: holes that are already open may take up to 12 s to close.
        hazard.Destroy();
        Assert.True(game.RunUntil(() => Holes() == 0, 12));
        // The first hole came within 8 s, so a hazard still at work would have shown itself in 14.
        game.Run(14);
        Assert.Equal(0, Holes());
    }

    [Fact]
    public void An_enemys_beam_shows_its_way_before_it_kills()
    {
        using var game = TestBattle.Load();
        game.Run(3);
        var player = Player.Instance;
        // Protection left from the start of the battle would hide the beam's effect.
        player.ClearInvulStatus();
        GameManager.state = GameManager.State.Playing;
        var beam = Warnings.Beam(6, warning: 1);
        beam.Transform.Position = player.Transform.Position + new Vector2(0, 4);
        beam.Place().SetActive(true);
        // The warning lasts 1 s: after 0.9 s the ship beneath the beam must still live, and within
        // one more second it must die.
        game.Run(0.9);
        Assert.False(player.IsDeath);
        Assert.True(game.RunUntil(() => player.IsDeath, 1));
    }
}
