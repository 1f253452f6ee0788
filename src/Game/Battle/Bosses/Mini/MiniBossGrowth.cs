namespace Torvane;

/// <summary>A mini-boss that takes the next form each time that it has lost about a quarter of its health. Old Crater does not: it gets angrier by itself.</summary>
sealed class MiniBossGrowth : Component
{
    const float Step = 0.27f;

    public int form = 1, hardest = 3;

    /// <summary>For who has just begun: each form brings its trick in place of the last one, and forgives two mistakes.</summary>
    public bool isMild;

    float calm = 1 - Step, relief = 1 - Step / 2, most;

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
        if (form == hardest || left > most * calm)
            return;
        calm -= Step;
        MiniBossForm.Raise(Host, form + 1, before: form, isMild);
        if (form == 1 && !isMild)
            MiniBossForm.Hasten(Host);
        form++;
        OpeningBubble.Renew(); // one mistake is forgiven in each of its forms, as in each part of a longer stage
        SoundManager.instance.PlaySoundFx("Boss Roar");
    }
}
