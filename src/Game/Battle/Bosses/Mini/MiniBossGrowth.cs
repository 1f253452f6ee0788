namespace Torvane;

/// <summary>A mini-boss that takes the next form each time that it has lost a third of its health. Old Crater does not: it gets angrier by itself.</summary>
sealed class MiniBossGrowth : Component
{
    const float Third = 1 / 3f;

    public int form = 1, hardest = 3;

    float calm = 1 - Third, most;

    protected override void OnFrame()
    {
        if (form == hardest)
            return;
        float left = 0, whole = 0;
        foreach (var enemy in GameManager.aliveBosses)
            if (!enemy.isNotInWave)
                (left, whole) = (left + enemy.hp, whole + enemy.maxHp);
        most = Math.Max(most, whole); // one of a pair that has fallen counts as lost
        if (left <= 0 || left > most * calm)
            return;
        calm -= Third;
        MiniBossForm.Raise(Host, form + 1, before: form);
        form++;
        OpeningBubble.Renew(); // one mistake is forgiven in each of its forms, as in each part of a longer stage
        SoundManager.instance.PlaySoundFx("Boss Roar");
    }
}
