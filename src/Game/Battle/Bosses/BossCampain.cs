namespace Torvane;

/// <summary>Stands on the bosses of the boss modes: when the last of them goes, the battle is won.</summary>
public class BossCampain : Component
{
    const float SoundEvery = 5;

    public static readonly List<BossCampain> linkedBosses = [];

    protected override void OnEnabled() => linkedBosses.AddDistinct(this);

    protected override void OnBegin()
    {
        if (BattleMode.Current.SharesBoss)
            Every(SoundEvery, SoundEvery, SoundAlive);
    }

    protected override void OnDisabled()
    {
        linkedBosses.Remove(this);
        CheckWon();
    }

    /// <summary>A boss may also go while the ship is lost. Then the battle is won when the ship comes back.</summary>
    public static void CheckWon()
    {
        if (!GameManager.hasInstance || Scenes.Unloading || linkedBosses.Exists(static boss => boss.Running))
            return;
        var battle = GameManager.Instance;
        if (GameManager.state != GameManager.State.Playing || !battle.Mode.EndsWithBoss)
            return;
        WKDebug.Log(DevId.Quessa, "---WaitWin");
        battle.Mode.EndLastWave();
    }

    static void SoundAlive() => SoundManager.instance.PlaySoundFx("Transform10");
}
