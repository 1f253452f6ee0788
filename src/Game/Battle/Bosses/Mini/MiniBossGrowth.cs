namespace Torvane;

/// <summary>
/// A mini-boss that changes as it loses health: it takes its harder forms, and after the last one it gets angry. Old Crater does not: it gets angrier by
/// itself.
/// </summary>
sealed class MiniBossGrowth : Component
{
    const float Swell = 1.08f, Recovery = 6;

    /// <summary>How much of its health is left when it changes, and what it does from then on if there is no harder form.</summary>
    static readonly (float Left, Func<BossAttack> Attack)[]
        changes = [(0.93f, Burst), (0.66f, Burst), (0.39f, Burst), (0.12f, Verdict)],
        mildChanges =
        [
            (0.93f, Burst), (0.82f, Burst), (0.6f, static () => BossAttacks.Weave("")), (0.39f, static () => BossAttacks.Blades("")), (0.17f, Verdict),
        ];

    public int form = 1;

    /// <summary>How far it goes. Only the hardest form of all is followed by anger.</summary>
    public int hardest = MiniBossForm.Hardest;

    /// <summary>For who has just begun: each form brings its trick in place of the last one, and mistakes are forgiven again and again.</summary>
    public bool isMild;

    int change;
    float most;
    bool isSafe;

    static BossAttack Burst() => BossAttacks.Burst("");

    static BossAttack Verdict() => BossAttacks.Verdict("");

    protected override void OnFrame()
    {
        float left = 0, whole = 0;
        foreach (var enemy in GameManager.aliveBosses)
            if (!enemy.isNotInWave)
                (left, whole) = (left + enemy.hp, whole + enemy.maxHp);
        most = Math.Max(most, whole); // one of a pair that has fallen counts as lost
        if (left <= 0)
            return;
        Comfort();
        var all = isMild ? mildChanges : changes;
        if (change == all.Length || left > most * all[change].Left || form == hardest && hardest < MiniBossForm.Hardest)
            return;
        if (form < hardest)
        {
            MiniBossForm.Raise(Host, form + 1, before: form, isMild);
            if (form == 1 && !isMild)
                MiniBossForm.Hasten(Host); // from now on it aims twice as often
            form++;
        }
        else
            MiniBossForm.Anger(Host, all[change].Attack());
        while (change < all.Length && left <= most * all[change].Left)
            change++;
        var isEnd = change == all.Length;
        // One mistake is forgiven in each of its moods, as in each part of a longer stage, and whoever has made one gets his power back.
        OpeningBubble.Renew();
        DropPower(isEnd ? 2 : 1, isEnd ? 1 : 2);
        foreach (var enemy in GameManager.aliveBosses)
            if (!enemy.isNotInWave)
                enemy.Transform.LocalScale *= Swell;
        if (isMild)
            Host.AllInChildren<FlyMother>().ForEach(static mother => mother.Swarm());
        SoundManager.instance.PlaySoundFx("Boss Roar");
    }

    /// <summary>
    /// A blow takes half of the power, so there is some to catch at once, and for who has just begun a new bubble a while later: else nobody who
    /// falls behind would catch up.
    /// </summary>
    void Comfort()
    {
        var wasSafe = isSafe;
        isSafe = Scenes.Find<OpeningBubble>() != null;
        if (isSafe || !wasSafe)
            return;
        DropPower(1);
        Cancel(OpeningBubble.Renew); // a new mood may have brought one since the last blow
        if (isMild)
            After(Recovery, OpeningBubble.Renew);
    }

    static void DropPower(int aside, int step = 1)
    {
        for (var place = -aside; place <= aside; place += step)
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, new(1.3f * place, 4), -1);
    }
}
