namespace Torvane;

/// <summary>
/// The ways from the home screen to the world boss. They are there while it lives, and after that as long as the player has something to claim.
/// </summary>
public static class BossWorldHomeController
{
    const int FromLevel = 6;

    /// <summary>The time that its fight has left, or until it begins.</summary>
    public static TimeSpan Left =>
        (IsAwake ? ItemManager.ConvertTimestampToUTCtime(GAMESTATE.bossWorld.endTime) : GAMESTATE.timeStartBossWorld) - TimeFromToGoogle.UtcNow;

    public static bool IsAwake => GAMESTATE.timeStartBossWorld <= TimeFromToGoogle.UtcNow;

    public static bool CanFight => IsThere && IsAwake && !GAMESTATE.bossWorld.dead;

    static bool IsThere =>
        GAMESTATE.bossWorld.id != 0 && ItemManager.PlayerLevel >= FromLevel && Left > TimeSpan.Zero && (GAMESTATE.isBossWorld || BossPrizes.CanClaim);

    /// <summary>The home screen asks anew at each visit: the boss falls, and another one comes.</summary>
    public static void Visit()
    {
        if (ItemManager.PlayerLevel >= FromLevel)
            ReadDataBossWorld.RequestDataBoss(static isThere =>
            {
                GAMESTATE.isBossWorld = isThere && !GAMESTATE.bossWorld.dead;
                CardPage.Refresh();
            });
    }

    /// <summary>Leads to the world boss as it stands now.</summary>
    public static void AddActionBtn()
    {
        if (!IsAwake)
        {
            ToastManager.Show(Text("txt_boss_wakes", Left.ToShortText()));
            return;
        }
        UIWating.Show();
        string fault = null;
        ReadDataBossWorld.RequestDataBoss(isThere =>
        {
            GAMESTATE.isBossWorld = isThere && !GAMESTATE.bossWorld.dead;
            if (isThere)
                UIWating.Hide(static () => WaitScene.LoadScene("BossWorldLoopy"));
            else
                UIWating.Hide(fault ?? Text("msg_coming_soon"));
        }, error => fault = error);
    }

    [Card(Shelf.Solo, 80)]
    static PlaceCard SoloCard() => !IsThere ? null : new("btn_bossworld", AddActionBtn)
    {
        Palette = "card-purple", Picture = static () => Portrait.OfBoss(WorldBosses.Slot, 300, 200),
        Line = Tell, Sign = static () => BossPrizes.CanClaim ? 1 : 0,
    };

    [Card(Shelf.Sky, 40)]
    static PlaceCard SkyCard() => !IsThere || GAMESTATE.bossWorld.dead ? null : new("btn_bossworld", AddActionBtn)
    {
        Icon = "skull", Picture = static () => Portrait.OfBoss(WorldBosses.Slot, 165, 130), Left = static () => Left,
    };

    static string Tell()
    {
        var boss = GAMESTATE.bossWorld;
        return boss.dead ? Text("txt_boss_fallen") : IsAwake ? Text("txt_boss_left", PercentLeft(boss)) : Text("txt_boss_wakes", Left.ToShortText());
    }

    /// <summary>It is never at 0 while it lives.</summary>
    static int PercentLeft(WorldBossConfig boss) => (int)Math.Ceiling(100.0 * boss.currHp / Math.Max(1, boss.startHp));
}
