/*
 * Gives the widow one egg that can grow into a second, smaller boss. GlassWidow adds this
 * component above difficulty 1 and calls Lay when her laying attack ends; Lay spawns the egg from
 * the pool and notes what it morphs into. Egg and Larva are the templates of the two stages,
 * linked by morphPrefab. When the component is disabled, OnDisabled clears away the stage that is
 * still in the field.
 */
namespace Torvane;

/// <summary>The last egg that the widow lays is another one: it swells until it is shot, or a small widow comes out of it, who grows up in a moment.</summary>
sealed class WidowHeir : Component
{
    const float Patience = 10, Share = 0.12f;

    public WKBossController mother;

    /// <summary>
    /// The egg is also the mark that she has laid: the reference stays after the egg is gone, until
    /// OnDisabled clears it. The heir is null until the egg morphs.
    /// </summary>
    Transform egg, heir;

    /// <summary>Once.</summary>
    public void Lay()
    {
        if (egg != null)
            return;
        egg = PoolUtils.Spawn("WidowHeirEgg", mother.Transform.Position + new Vector2(Rand.Range(0, 2) == 0 ? -1.9f : 1.9f, -0.6f));
        var enemy = egg.Host.Get<Enemy>();
        enemy.onMorph = grown => heir = grown;
        // The egg has 3% of her health: with 2000 for her it gets 60.
        enemy.maxHp = enemy.health = mother.maxHp * 0.03f;
        // It counts as one of her pods, and so does who comes out of it.
        var place = egg.Host.GetOrAddComponent<WKEggSpawn>();
        // The id is set before AddSpawn, so that the manager gets the place already marked as her
        // brood.
        place.id = GlassWidow.Brood;
        WKEggSpawnManager.AddSpawn(place);
    }

    /// <summary>Without her the egg dries up, and the heir flees.</summary>
    protected override void OnDisabled()
    {
        // An egg that has already left the field is not active, and must not go back to the pool a
        // second time.
        if (egg is { Host.Active: true })
            PoolUtils.Despawn(egg, false);
        // The heir is null if nothing hatched, and may be destroyed already if it was beaten
        // before her.
        if (heir?.Host is { IsDestroyed: false } && heir.Host.InChildren<WKBossController>() is { } young)
        {
            // What it was doing is stopped first, so that no old movement runs against its way
            // out.
            young.StopAllWeapons();
            young.StopAllMovements();
            young.SetCanTakeDamage(false);
            young.MoveBossOut();
        }
        // Cleared, so that Lay works again if the component is enabled anew.
        egg = heir = null;
    }

    [Template("Pools/WidowHeirEgg")]
    static SceneObject Egg()
    {
        var made = EnemyTemplates.Build<WKEnemy>("WidowHeirEgg", "pod", setUp: static enemy =>
        {
            enemy.isNotInWave = true;
            enemy.autoMoveSpeed = new(0, -0.1f);
            (enemy.morphPrefab, enemy.morphLifeTime, enemy.morphIntoLarva, enemy.morphPassSpawn) = (Content.Load("Bosses/WidowLarva"), Patience, true, true);
        });
        // Patience is the length of this clip, the ticking time and morphLifeTime, so all three
        // end together. The egg reaches 1.9 at 8.8 s, draws in to 1.7 at 9.4 and swells to 2.3 at
        // 10, when it morphs.
        made.Add(new Animator
        {
            new Clip("Swell", Patience).Scale("Wrapper/Visual", (0, 0.3f), (0.4f, 1.2f), (Patience - 1.2f, 1.9f), (Patience - 0.6f, 1.7f), (Patience, 2.3f))
                .At(0.1f, static (Enemy enemy) => enemy.ShowTickingTimeBomb(Patience)),
        });
        return made;
    }

    [Template("Bosses/WidowLarva")]
    static SceneObject Larva()
    {
        const float Curled = 0.5f, Grown = 0.75f;
        // The belly has no Area and no Share here; the head alone carries the whole health, in the
        // one phase there is.
        var whole = new BossDesign("WidowLarva")
        {
            Light = "#FF8AD8",
            Size = new(1.2f, 1.4f),
            Way = [new(0, 1.8f), new(-1.7f, 2.2f), new(1.7f, 2.2f), new(0, 1.2f)],
            Parts =
            [
                .. BodyPlans.Spinner("widow-leg", new(0.3f, -0.1f), turns: [40, 14, -14], "rose"),
                new("Belly", "widow-belly", 0, 0.85f, 6) { Palette = "rose", Beat = (0.04f, 1.6f) },
                new("Head", "widow-head", 0, -0.3f, 12)
                {
                    Palette = "rose", Area = new(0, 0.2f, 0.9f), Phase = 0, Share = 1, Muzzle = new(0, -0.85f), Sway = (2, 3.4f),
                },
            ],
            Phases = [[BossAttacks.Aim("Head", ways: 2) with { Rest = 2.4f }, BossAttacks.Needles("Head", 3)]],
        }.Build();
        var boss = whole.InChildren<WKBossController>(inactive: true);
        (boss.isNotInWave, boss.canShakeCamOnDead, boss.prefabDeadExplosion) = (true, false, Content.Load("Bosses/SmallBlast"));
        boss.hp = DifficultyCurve.Of(20).Boss * Share;
        boss.Transform.LocalScale = new(Grown);
        // It ends at 0.5 * 1.2 = 0.6, the scale from which Intro goes on. The rocking has fixed
        // keys up to 3.8 s, so larvaGrowTime must be longer than that.
        boss.anim.Add(new Clip("LarvaIntro", boss.larvaGrowTime).Scale("", (0, 0.1f), (0.6f, Curled), (boss.larvaGrowTime, Curled * 1.2f))
            .Turn("", (0, 0), (0.6f, -12), (1.4f, 12), (2.2f, -12), (3, 12), (3.8f, -12), (boss.larvaGrowTime, 0))
            .At(0.5f, static (WKAnimEvent hub) => BossKit.Open(hub.owner, 0)));
        boss.anim.Add(new Clip("Intro", 1).Scale("", (0, Curled * 1.2f), (0.5f, 1.15f), (1, 1)).Say(0.4f, "Roar").Next("P0_S0").Blend(0.2f));
        return whole;
    }
}
