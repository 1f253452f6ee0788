namespace Torvane;

/// <summary>What other players send can be dodged: a pilot who meets it alone, on an empty field, survives nine times in ten.</summary>
[Trait("Category", "Long")]
public sealed class AttackFlightTests
{
    /// <summary>Nine in ten is meant; as many flights leave that much room for bad luck.</summary>
    const int Flights = 40, Unlucky = 12, Seconds = 16;

    [Fact]
    public void An_average_pilot_survives_each_attack()
    {
        Dictionary<string, int> hits = [];
        for (var seed = 0; seed < Flights; seed++)
            Fly(seed, hits);
        var worst = hits.OrderByDescending(static one => one.Value).Select(static one => $"{one.Key} {one.Value}").ToArray();
        Assert.True(hits.Values.All(static count => count <= Unlucky), $"Hits in {Flights} flights: {string.Join(", ", worst)}");
    }

    static void Fly(int seed, Dictionary<string, int> hits)
    {
        using var game = new TestGame(seed);
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(3);
        LevelManager.Instance.Host.SetActive(false);
        // Somebody to shoot at, who does nothing: a pilot without a goal flies to and fro in the middle.
        EnemyPages.Bring("EnemySquid", 0, new(1.6f, 5), LevelManager.Instance.Transform.Parent, hp: 100_000_000);
        TrapManager.InitInstance();
        var pilot = new Pilot(Skill.Average with { Firm = 2 }, seed);
        foreach (var attack in PvpAttack.All)
            Meet(attack.Picture, () => attack.Strike(1));
        for (var drone = 1; drone <= DronePVPSkill.Count; drone++)
            for (var skin = 2; skin <= 6; skin += 2)
                Meet($"drone {drone}/{skin}", () => TrapManager.instance.ActiveSkillDrone(drone, isTry: true, skin, 0));

        void Meet(string name, Action strike)
        {
            GameManager.state = GameManager.State.Playing;
            Player.Instance.ClearInvulStatus();
            strike();
            var isHit = false;
            for (var end = Time.Now + Seconds; Time.Now < end && !isHit;)
            {
                pilot.Step();
                game.Step();
                isHit = Player.Instance.isDie;
            }
            if (!isHit)
                return;
            hits[name] = hits.GetValueOrDefault(name) + 1;
            game.Run(Seconds - 3);
            UIGameplay.instance.HideSaveMe();
            GameManager.Instance.Relife(0.1f);
            game.Run(0.5);
        }
    }
}
