/*
 * Checks that the signs on the battle screen follow the values behind them. A table pairs a
 * setter, which makes a value smaller or larger, with a reader of what the screen shows for it.
 * One test loads a battle with the fuel, barrier and boss that the rows need, then moves each
 * value down and up twice. The rows run in one shared battle and leave their larger value behind.
 */
namespace Torvane.Tests;

public class DisplayTests
{
    static GameManager Battle => GameManager.Instance;

    static UIGameplay Screen => UIGameplay.instance;

    static WKCanvasHUD Hud => Battle.hud;

    /// <summary>What has less or more of something, and what of the screen says so.</summary>
    static readonly (string What, Action<bool> Set, Func<object> Read)[] signs =
    [
        ("a bomb", static isMore => ItemManager.activeBoom = isMore, static () => Hud.btnBomb.Host.Active),
        ("a shield", static isMore => ItemManager.activeInvi = isMore, static () => Hud.btnShield.Host.Active),
        ("support", static isMore => ItemManager.activeSupport = isMore, static () => Hud.btnSupport.Host.Active),
        ("bombs", static isMore => (ItemInGamePlay.Instance.bombUseCount, ItemManager.activeBoom) = (isMore ? 3 : 2, true), static () => Hud.btnBomb.uses.Text),
        ("shields", static isMore => (ItemInGamePlay.Instance.shieldUseCount, ItemManager.activeInvi) = (isMore ? 3 : 2, true), static () => Hud.btnShield.uses.Text),
        ("fuel", static isMore => Battle.timeFuel = isMore ? 20 : 5, static () => Hud.progTimeFuel.imgFill.Amount),
        ("heat", static isMore => Player.Instance.temperature = isMore ? 80 : 60, static () => Hud.txtTemp.Text),
        ("barrier", static isMore => Player.Instance.barrierHp = isMore ? 800 : 200, static () => Screen.barrier.shieldBars.Count(static bar => bar.Host.ActiveSelf)),
        ("a barrier that holds", SetBarrier, static () => Screen.barrier.signSafe.ActiveSelf),
        ("a barrier that is too weak", SetBarrier, static () => Screen.barrier.signDanger.ActiveSelf),
        ("waves", static isMore => LevelManager.Instance.waveIndex = isMore ? 3 : 1, static () => Screen.InChildren<SegmentBar>().Value),
        ("lives", static isMore =>
        {
            Battle.endlessLife = isMore ? 3 : 1;
            Battle.SaveLife();
        }, static () => Battle.groupLife.lifes.Count(static life => life.ActiveSelf)),
        ("time", static isMore =>
        {
            TimeController.Instance.sec = 0;
            TimeController.Instance.GoOnFrom(isMore ? 70 : 30);
        }, static () => TimeController.Instance.mesh.Text),
        ("a boss's health", static isMore => GameManager.aliveBosses[0].hp = isMore ? 900 : 300, static () => Scenes.Find<BossHealthBar>().fill.Rect.Width),
    ];

    [Fact]
    public void Each_sign_of_a_battle_follows_what_it_shows_up_and_down()
    {
        // The fuel maximum and the gear level are set in the callback so that they are in place
        // when the battle starts.
        using var game = TestBattle.Load(static () =>
        {
            ItemManager.maxTimeFuel = 30;
            WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", 0, BattleGearType.BAR), 10);
        });
        game.Run(4);
        // The ship must neither die nor shoot: a shot could change the boss's health between
        // setting and reading it.
        Player.Instance.canDie = false;
        PlayerController.Instance.shootBanned = true;
        // The boss is placed by hand and marked as outside the wave, so a row can use
        // aliveBosses[0] without playing up to a real one.
        var boss = new Enemy { boss = true, isNotInWave = true };
        new SceneObject("Boss", Layers.Enemy, at: new(0, 20)) { boss }.Place();
        // Against 1000, the table's 900 and 300 are clearly different lengths of the bar.
        boss.SetHp(1000);
        game.Run(0.5);
        Assert.All(signs, sign =>
        {
            var (less, more) = (Show(false), Show(true));
            // A sign that ignores its value would show the same both times.
            Assert.NotEqual(less, more);
            // The second round proves that the sign also goes back down and shows the same for the
            // same value, which a sign that only ever grows would fail.
            Assert.Equal((less, more), (Show(false), Show(true)));

            object Show(bool isMore)
            {
                sign.Set(isMore);
                // The screen needs a few frames to take over the new value before it is read.
                game.Run(0.3);
                return sign.Read();
            }
        });
    }

    /// <summary>
    /// Shared by the two barrier signs, which stand for opposite states and so react to the same
    /// change in opposite ways.
    /// </summary>
    static void SetBarrier(bool isMore) => Player.Instance.barrierHp = isMore ? 1000 : 1;
}
