namespace Torvane;

/// <summary>
/// A mini-boss that takes the next form early, and then each time that it has lost another quarter of its health. After the last one it gets angry.
/// Old Crater does not: it gets angrier by itself.
/// </summary>
sealed class MiniBossGrowth : Component
{
    const float First = 0.07f, Step = 0.27f, MildStep = 0.19f, Swell = 1.08f;

    public int form = 1;

    /// <summary>How far it goes. Only the hardest form of all is followed by anger.</summary>
    public int hardest = MiniBossForm.Hardest;

    /// <summary>For who has just begun: each form brings its trick in place of the last one, and forgives two mistakes.</summary>
    public bool isMild;

    float calm = 1 - First, relief = 1 - First / 2, most;

    protected override void OnFrame()
    {
        float left = 0, whole = 0;
        foreach (var enemy in GameManager.aliveBosses)
            if (!enemy.isNotInWave)
                (left, whole) = (left + enemy.hp, whole + enemy.maxHp);
        most = Math.Max(most, whole); // one of a pair that has fallen counts as lost
        if (left <= 0)
            return;
        if (isMild && left <= most * relief)
        {
            relief -= Step;
            OpeningBubble.Renew();
        }
        if (left > most * calm || form == hardest && hardest < MiniBossForm.Hardest)
            return;
        calm = left / most - (isMild ? MildStep : Step);
        var isEnd = calm < 0;
        if (form < hardest)
        {
            MiniBossForm.Raise(Host, form + 1, before: form, isMild);
            if (form == 1 && !isMild)
                MiniBossForm.Hasten(Host);
            form++;
        }
        else
            MiniBossForm.Anger(Host, isEnd ? BossAttacks.Verdict("") : isMild && calm > MildStep ? BossAttacks.Weave("") : BossAttacks.Burst(""));
        // One mistake is forgiven in each of its moods, as in each part of a longer stage, and whoever has made one gets his power back.
        OpeningBubble.Renew();
        for (var place = isEnd ? -2 : -1; place <= 2; place += isEnd ? 1 : 2)
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, new(1.3f * place, 4), -1);
        foreach (var enemy in GameManager.aliveBosses)
            if (!enemy.isNotInWave)
                enemy.Transform.LocalScale *= Swell;
        if (isMild)
            Host.AllInChildren<FlyMother>().ForEach(static mother => mother.Swarm());
        SoundManager.instance.PlaySoundFx("Boss Roar");
    }
}
