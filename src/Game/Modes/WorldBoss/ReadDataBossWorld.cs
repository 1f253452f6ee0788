namespace Torvane;

/// <summary>Asks how the world boss stands. With a new one the player begins anew.</summary>
public static class ReadDataBossWorld
{
    internal const int TimeLimit = 5;

    /// <param name="result">Whether there is one.</param>
    /// <param name="error">Told before that why there is no answer.</param>
    public static void RequestDataBoss(Action<bool> result, Action<string> error = null) =>
        RequestBehaviour.PostRequest(new ReadWorldBossConfigRequest(), reply =>
        {
            if (reply.status == Reply.OK && reply.boss != null)
            {
                Take(reply.boss);
                result(true);
                return;
            }
            if (reply.status == Reply.NO_ANSWER)
                error?.Invoke(Text("msg_check_internet"));
            result(false);
        }, TimeLimit, tries: 1);

    static void Take(WorldBossConfig boss)
    {
        GAMESTATE.bossWorld = boss;
        GAMESTATE.timeStartBossWorld = ItemManager.ConvertTimestampToUTCtime(boss.beginTime);
        Log.Info($"World boss {boss.id} since {GAMESTATE.timeStartBossWorld:u}: {boss.currHp} of {boss.startHp}, kind {boss.bossType}");
        if (WKEncryptedData.GetInt("typeBossWorld") is var last && last == boss.id)
            return;
        BossPrizes.Claim(Text("txt_event_rest", Text("btn_bossworld"))); // what he earned at the last one, and never came for
        BossTurns.Renew();
        BossPrizes.Turn(last, boss.id);
        WKEncryptedData.SetInt("typeBossWorld", boss.id);
    }
}
