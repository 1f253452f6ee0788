namespace Torvane;

/// <summary>Heals a boss and its healers: the more of these live, the better.</summary>
public class WKGroupHealer : Component
{
    public Enemy[] healers = [];
    public WKSetEnemyHp bossHpSetter;
    public WKSetEnemyHp[] healerHpSetters = [];
    public float hpPercPerUnit = 5;               // of the most, for each that lives
    public float healMemberMult = 2;              // what they get themselves; 0 is nothing
    public Particles fxHeal;
    public SoundEffect seHeal;
    public Action<float> onHeal;

    public void Heal()
    {
        var percent = hpPercPerUnit * healers.Count(static healer => healer is { hp: > 0 });
        if (percent == 0)
            return;
        bossHpSetter?.AddHpPercent(percent);
        if (healMemberMult > 0)
            foreach (var setter in healerHpSetters)
                setter.AddHpPercent(percent * healMemberMult);
        fxHeal?.Play();
        seHeal?.Play();
        onHeal?.Invoke(percent);
    }
}
