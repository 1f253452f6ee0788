namespace Torvane;

/// <summary>
/// A mini-boss that takes the next form early, and then each time that it has lost another quarter of its health. After the last one it gets angry.
/// Old Crater does not: it gets angrier by itself.
/// </summary>
sealed class MiniBossGrowth : Component
{
    const float First = 0.07f, Step = 0.27f, MildFirst = 0.11f, MildStep = 0.215f, Swell = 1.08f, Recovery = 6;

    public int form = 1;

    /// <summary>How far it goes. Only the hardest form of all is followed by anger.</summary>
    public int hardest = MiniBossForm.Hardest;

    /// <summary>For who has just begun: each form brings its trick in place of the last one, and mistakes are forgiven again and again.</summary>
    public bool isMild;

    float calm = 1 - First, most, bare;

    protected override void OnFrame()
    {
        float left = 0, whole = 0;
        foreach (var enemy in GameManager.aliveBosses)
            if (!enemy.isNotInWave)
                (left, whole) = (left + enemy.hp, whole + enemy.maxHp);
        most = Math.Max(most, whole); // one of a pair that has fallen counts as lost
        if (left <= 0)
            return;
        if (isMild)
            Comfort();
        if (left > most * calm || form == hardest && hardest < MiniBossForm.Hardest)
            return;
        calm = left / most - (!isMild ? Step : form == 1 ? MildFirst : MildStep);
        var isEnd = calm < 0;
        if (form < hardest)
        {
            MiniBossForm.Raise(Host, form + 1, before: form, isMild);
            if (form == 1 && !isMild)
                MiniBossForm.Hasten(Host);
            form++;
        }
        else
            MiniBossForm.Anger(Host, isEnd ? BossAttacks.Verdict("") : !isMild ? BossAttacks.Burst("") : calm > MildStep ? BossAttacks.Weave("") : BossAttacks.Blades(""));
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

    /// <summary>A blow takes half of the power, so there is some to catch at once, and a new bubble a while later: else nobody who falls behind would catch up.</summary>
    void Comfort()
    {
        var isHit = bare == 0;
        bare = Scenes.Find<OpeningBubble>() is null ? bare + Time.Delta : 0;
        if (isHit && bare > 0)
            DropPower(1);
        if (bare > Recovery)
            OpeningBubble.Renew();
    }

    static void DropPower(int aside, int step = 1)
    {
        for (var place = -aside; place <= aside; place += step)
            GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, new(1.3f * place, 4), -1);
    }
}
