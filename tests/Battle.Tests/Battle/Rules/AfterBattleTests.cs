namespace Torvane.Tests;

public class AfterBattleTests
{
    /// <summary>What is read once for good, belongs to the save, or is set anew before anybody asks for it.</summary>
    static readonly string[] mayStay =
    [
        "BattleGearManager.keys", "DifficultyCurve.rows", "GameManager._randomSeed", "GameManager.isBuffDmgPiece", "LocalizationManager.sources",
        "PoolUtils.paths", "SpawnEnemy.count", "StoreFile.writing", "WKCryptography.cipher", "WKEncryptedData.isDue", "WKEncryptedData.lastSaveTime",
    ];

    [Theory]
    [InlineData("Level"), InlineData("BossCampaign"), InlineData("EndLess"), InlineData("GameTournament"), InlineData("LevelDailyChalenge")]
    [InlineData("LevelEvent"), InlineData("LevelHell"), InlineData("Terra"), InlineData("Guardian"), InlineData("MiniBossMode"), InlineData("BossRush")]
    [InlineData("BossWorldPlay"), InlineData("ClanBossPlay"), InlineData("SurvivalSquadGame"), InlineData("RaduvizoZ"), InlineData("Video")]
    public void Whatever_happens_in_a_battle_ends_with_it(string scene)
    {
        using var game = new TestGame();
        var (first, second, third) = (Fly(false), Fly(false), Fly(true));
        var left = from one in first
                   where Equals(second[one.Key], one.Value) && !Equals(third[one.Key], one.Value) && !mayStay.Contains(one.Key)
                   select $"{one.Key}: {one.Value}, then {third[one.Key]}";
        Assert.True(!left.Any(), string.Join("\n", left));

        Dictionary<string, object> Fly(bool isWild)
        {
            Rand.Seed(3);
            GameManager.levelScene = 4;
            game.Load(scene);
            game.RunUntil(static () => GameManager.Instance.countMove == ShipFlight.InPlay, 6);
            game.Run(2);
            if (isWild)
                Rage();
            WaitScene.LoadScene("Test/Empty");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Test/Empty", 5));
            game.Run(0.5);
            var state = ObjectState.OfGame();
            state["Time.Scale"] = Time.Scale;
            return state;
        }

        void Rage()
        {
            var (battle, ship, gun, boosters) = (GameManager.Instance, Player.Instance, PlayerController.Instance, ItemInGamePlay.Instance);
            ship.canDie = false;
            boosters.BoomClick(false, true);
            boosters.InviClick(true);
            battle.ActivateS15SlowMotion();
            battle.SuperSlowAll(9);
            gun.LevelBullUp(3);
            ship.SuperPower(true, 0, 0);
            foreach (var debuff in Enum.GetValues<PlayerDebuff>())
                if (debuff != PlayerDebuff.NONE)
                    gun.ApplyDebuff(debuff, 9, null, true);
            gun.FreezeWeapon(9);
            ship.BeFrozenMove();
            battle.ForceKillActiveEnemies();
            game.Run(1);
            UIGameplay.instance.ClickPause();
            game.Run(0.5);
        }
    }
}
