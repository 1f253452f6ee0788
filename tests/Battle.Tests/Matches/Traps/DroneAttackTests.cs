/*
 * Calls rival drones through TrapManager and checks when they come, what they fire and when they
 * leave. Attack passes the call on and returns whether the drone was let in, and Here lists those
 * on the field. The ship is made invulnerable first, so that it outlasts the long runs.
 */
namespace Torvane.Tests;

/// <summary>Drones of other players on this field.</summary>
public sealed class DroneAttackTests : IDisposable
{
    readonly TestGame game = TestBattle.Load();

    public DroneAttackTests()
    {
        TrapManager.InitInstance();
        GameManager.state = GameManager.State.Playing;
        Player.Instance.SetInvul(1000);
    }

    public void Dispose() => game.Dispose();

    static bool Attack(int drone, int skin = 4, int evolve = 0) => TrapManager.instance.ActiveSkillDrone(drone, isTry: true, skin, evolve);

    static List<DronePVPSkill> Here => Scenes.FindAll<DronePVPSkill>();

    [Fact]
    public void Each_fires_and_leaves()
    {
        for (var drone = 1; drone <= 15; drone++)
        {
            Assert.True(Attack(drone, skin: 6));
            Assert.True(game.RunUntil(static () => Scenes.FindAll<EBull>().Count > 0, 10), $"Drone {drone} does not fire.");
            // Removed so that the wait for the next drone doesn't end at once on these bullets.
            foreach (var bullet in Scenes.FindAll<EBull>())
                bullet.Despawn();
        }
        game.Run(16);
        Assert.Empty(Here);
    }

    [Theory]
    [InlineData(11, 2, "squad-1"), InlineData(13, 3, "lightning-bead")]
    public void What_it_left_half_done_is_not_there_when_it_comes_again(int drone, int evolve, string picture)
    {
        // The first visit has to show the picture and end before the second begins. If the drone
        // kept its state, the picture would be seen again within the second's first second.
        bool IsSeen() => Scenes.FindAll<SpriteRenderer>().Exists(sprite => sprite.Host.Active && sprite.Picture?.Path == "ships/skills/" + picture);
        Attack(drone, skin: 2, evolve);
        Assert.True(game.RunUntil(IsSeen, 5));
        Assert.True(game.RunUntil(static () => Here.Count == 0, 30));
        Attack(drone, skin: 2, evolve);
        game.Run(1);
        Assert.False(IsSeen());
    }

    [Theory, InlineData(4, 0), InlineData(5, 4)]
    public void Spears_that_freeze_come_at_the_highest_level_only(int level, int spears)
    {
        // Set before the call, so that the drone finds the level when it comes. Level 4 brings no
        // such spear, level 5 four.
        PvpConfig.instance.Mini12Skin2PvpLevel = level;
        Attack(12, skin: 2);
        game.Run(11.5); // the others have fallen
        Assert.Equal(spears, Scenes.FindAll<EffectRelease>().Count(static effect => effect.Host.Name.StartsWith("RivalSpear", StringComparison.Ordinal)));
    }

    [Fact]
    public void It_stays_longer_with_each_level_and_comes_only_with_a_look_made_for_duels()
    {
        Assert.False(Attack(1, skin: 3));
        Assert.False(Attack(16));
        Assert.True(Attack(1, evolve: 2));
        // Refused although the same look was just let in: this drone is still on the field. It is
        // there after 19.5 seconds and gone after 20.5.
        Assert.False(Attack(1));
        game.Run(19.5);
        Assert.Single(Here);
        game.Run(1);
        Assert.Empty(Here);
    }

    [Fact]
    public void Two_squads_of_pilots_stop_them_for_a_while()
    {
        UIGameplay.instance.pilotSquadActive = (int)PilotSquad.Spirit;
        // Three calls are turned away and the fourth gets through. Each uses another drone, as one
        // already on the field would be refused for that alone.
        for (var drone = 1; drone <= 3; drone++)
            Assert.False(Attack(drone));
        Assert.True(Attack(4));
        UIGameplay.instance.pilotSquadActive = (int)PilotSquad.Supernova;
        // The bound lies between these values: at 240 the squad still stops a drone, at 239 no
        // longer.
        TimeController.Instance.timebonus = 240;
        Assert.False(Attack(5));
        TimeController.Instance.timebonus = 239;
        Assert.True(Attack(6));
    }

    [Fact]
    public void Newcomers_are_left_in_peace_and_others_for_a_while()
    {
        WKEncryptedData.SetInt("CombatPower", 150_000);
        Assert.False(TrapManager.instance.AllowDroneSkill);
        WKEncryptedData.SetInt("CombatPower", 250_000);
        game.Run(26);
        Assert.True(TrapManager.instance.AllowDroneSkill);
        // Unlike the calls through Attack this one isn't a try, and after it further drones are
        // held off.
        Assert.True(TrapManager.instance.ActiveSkillDrone(2, isTry: false, 2, 0));
        Assert.False(TrapManager.instance.AllowDroneSkill);
    }
}
