/*
 * Checks the shared effects of a battle: explosions, pools, slow motion, impact limits, attached
 * effects and timed switching. Tests that need the GameManager start from TestBattle.Load, the
 * others from a bare TestGame. Several rules rest on counts kept across calls or on what happens
 * within one frame, so the places of game.Step and game.Run are part of what is tested.
 */
namespace Torvane;

public class BattleEffectTests
{
    [Fact]
    public void One_frame_shows_no_more_blasts_than_there_are_clones()
    {
        using var game = TestBattle.Load();
        // Lies at x = 9, outside the count below, which takes only places left of 4.
        var first = GameManager.Instance.PlayOneShotExplosion("Explosion", new(9, 9));
        game.Step();
        // All four calls fall in one frame and give back the same object. Of the places 0, 1, 2
        // and 3, only three may be found after the next step.
        for (var i = 0; i < 4; i++)
            Assert.Same(first, GameManager.Instance.PlayOneShotExplosion("Explosion", new(i, 0), scale: 1.5f));
        game.Step();
        var places = Scenes.FindAll<WKOneShotExplosion>().Where(blast => blast.Host.Name.StartsWith("Explosion")).Select(blast => blast.Transform.Position.X)
            .ToList();
        Assert.Equal(3, places.Distinct().Count(x => x < 4));
        Assert.Equal(1.5f, first.LocalScale.X);
    }

    [Theory]
    [InlineData("OneShotExplosions/Explosion"), InlineData("OneShotExplosions/ExplosionPowder"), InlineData("Pools/EffDie"), InlineData("Pools/BombBlast")]
    [InlineData("Bosses/SmallBlast"), InlineData("Bosses/Blast"), InlineData("Battle/Banners"), InlineData("Battle/CrystalDrop")]
    public void No_blast_and_no_text_hides_a_shot(string name)
    {
        using var game = new TestGame();
        // Tuples compare by layer first and by order second, so this is the lowest drawn part of
        // the shot. Whatever lies below it lies below the whole shot.
        var shot = Content.Load("Pools/BullEnemy").Build().AllInChildren<SpriteRenderer>(inactive: true).Min(static part => (part.SortingLayer, part.Order));
        var thing = Content.Load(name).Build();
        // A Canvas on the root stands for all that is in it; otherwise each drawable is checked,
        // hidden ones too.
        var parts = thing.Get<Canvas>() is { } canvas ? [canvas] : thing.AllInChildren<Drawable>(inactive: true);
        Assert.All(parts, part => Assert.True((part.SortingLayer, part.Order).CompareTo(shot) < 0));
    }

    [Fact]
    public void Pools_fill_bit_by_bit_the_latest_first()
    {
        using var game = TestBattle.Load();
        game.Run(1);
        // Each entry notes the queue and how many are left, so "a2" is the first of the three made
        // for a.
        var made = "";
        GameManager.Instance.QueueProgPool(3, left => made += $"a{left} ");
        GameManager.Instance.QueueProgPool(1, left => made += $"b{left} ");
        game.Step();
        // The queue added last goes first, and the older one still gets a turn in the same frame.
        Assert.Equal("b0 a2 ", made);
        game.Step(2);
        Assert.Equal("b0 a2 a1 a0 ", made);
        GameManager.Instance.QueueProgPool(1000, _ => made += "c");
        game.Step(10);
        // Ten frames may make 10 to 100 of the thousand, so a big order is spread at one to ten a
        // frame on average.
        Assert.InRange(made.Count(sign => sign == 'c'), 10, 100);
    }

    [Theory]
    [InlineData(false, 1, true)]
    [InlineData(false, 0, false)]
    [InlineData(true, 0, true)]
    public void Slow_motion_burns_fuel_unless_it_is_ship_15s(bool s15, float fuel, bool starts)
    {
        using var game = TestBattle.Load();
        var battle = GameManager.Instance;
        battle.timeFuel = fuel;
        battle.DisableSlowMotion();
        // Slow motion is disabled at this point, so the call must leave the time scale at 1.
        battle.ActivateSlowMotion(s15);
        Assert.Equal(1, Time.Scale);
        battle.EnableSlowMotion();
        if (s15)
            battle.ActivateS15SlowMotion();
        else
            battle.ActivateSlowMotion(false);
        game.Run(0.5);
        Assert.Equal(starts ? ItemManager.rate_Slow_Motion : 1, Time.Scale);
        game.Run(3);
        Assert.Equal((1, false), (Time.Scale, battle.isSlowMotion));
        // Fuel stays as it was for ship 15 and where nothing starts; only the first case, with
        // fuel 1, must use some up.
        Assert.Equal(s15 || !starts, fuel == battle.timeFuel);
    }

    [Fact]
    public void No_more_impacts_than_the_screen_can_bear()
    {
        using var game = TestBattle.Load();
        var most = (int)GameManager.configGame["maxImpactCount"]["BulletImpact"];
        var impacts = Enumerable.Range(0, most).Select(_ => new SceneObject("Impact") { new WKImpactEffect() }.Place()).ToList();
        // Reaching the limit already counts as full; there is no need to go past it.
        Assert.True(WKEffectManager.isMaxImpactCount(ImpactType.BulletImpact));
        Assert.False(WKEffectManager.isMaxImpactCount(ImpactType.Unlimited));
        impacts[0].SetActive(false);
        Assert.False(WKEffectManager.isMaxImpactCount(ImpactType.BulletImpact));
        // Init is called while earlier impacts are still shown. Hiding one of these and adding a
        // new one must still leave room under the limit.
        WKEffectManager.Init();
        impacts[1].SetActive(false);
        WKEffectManager.AddImpact(ImpactType.BulletImpact);
        Assert.False(WKEffectManager.isMaxImpactCount(ImpactType.BulletImpact));
    }

    [Fact]
    public void An_attached_effect_follows_fades_and_goes_back_once()
    {
        using var game = new TestGame();
        var target = new SceneObject("Target", at: new(1, 1)).Place();
        var effect = PoolUtils.Spawn<WKEffectAttacher>("EnemyBurnedEffect", default);
        effect.fadeOutDur = 0.5f;
        effect.pss = [.. effect.Host.AllInChildren<Particles>()];
        effect.target = target.Transform;
        effect.detachDelay = 2;
        target.Transform.Position = new(2, 2);
        // The looks come at 1.9, 2.1, 2.4 and 2.6 seconds. The target is let go at 2, the fade
        // lasts 0.5 from there, and so the effect is still active at 2.4 and gone at 2.6.
        game.Run(1.9);
        Assert.Equal(new(2, 2), effect.Transform.Position);
        game.Run(0.2);
        Assert.Null(effect.target);
        game.Run(0.3);
        Assert.True(effect.Host.ActiveSelf);
        game.Run(0.2);
        Assert.False(effect.Host.ActiveSelf);
    }

    [Fact]
    public void Objects_are_switched_in_turn()
    {
        using var game = new TestGame();
        SceneObject Thing() => new SceneObject("Thing").Place();
        SceneObject one = Thing(), two = Thing(), late = Thing(), early = Thing();
        var switcher = new WKDelayActivateObjs
        {
            enableObjs = [late], disableObjs = [early], seq_Enable = [new() { gameObject = one, number = 0.5f }, new() { gameObject = two, number = 1 }],
        };
        new SceneObject("Switcher") { switcher }.Place();
        switcher.Activate();
        // One digit for each of one, two, late and early, in this order.
        string Shown() => string.Concat(new[] { one, two, late, early }.Select(thing => thing.Active ? '1' : '0'));
        // Activate hides at once what it is going to show later, while early stays on until its
        // turn.
        Assert.Equal("0001", Shown());
        game.Run(0.6);
        Assert.Equal("1001", Shown());
        game.Run(0.5);
        Assert.Equal("1010", Shown());
        game.Run(0.5);
        // The numbers add up along the sequence: two is due at 0.5 + 1 = 1.5 seconds, so it is off
        // at 1.1 and on at 1.6.
        Assert.Equal("1110", Shown());
    }
}
