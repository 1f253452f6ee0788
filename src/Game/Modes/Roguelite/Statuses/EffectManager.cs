/*
 * Holds a queue of idle statuses for each kind, so that they are used again and again. PopEffect
 * takes from the front and refills a queue that has run out; PushEffect puts a status back at the
 * end once it has been stopped.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Keeps the statuses that no enemy has.</summary>
public sealed class EffectManager
{
    const int InitNum = 50, ReAddNum = 20;

    /// <summary>
    /// Queues are found by the number of their kind, which needs EFFECT to count from 0 without
    /// gaps.
    /// </summary>
    readonly Queue<BaseEffect>[] data = Array.ConvertAll(Enum.GetValues<EFFECT>(), static _ => new Queue<BaseEffect>());

    public static EffectManager Inst => field ??= new();

    EffectManager()
    {
        foreach (var kind in Enum.GetValues<EFFECT>())
            Add(kind, InitNum);
    }

    /// <summary>The one that has rested longest; nothing for a kind that is no status.</summary>
    public BaseEffect PopEffect(EFFECT kind)
    {
        var idle = data[(int)kind];
        if (idle.Count == 0)
            Add(kind, ReAddNum);
        return idle.TryDequeue(out var effect) ? effect : null;
    }

    public void PushEffect(BaseEffect effect, bool checkDuplicate)
    {
        // A status queued twice could be handed to two enemies at once.
        if (effect != null && !(checkDuplicate && data[(int)effect.Kind].Contains(effect)))
            data[(int)effect.Kind].Enqueue(effect);
    }

    void Add(EFFECT kind, int count)
    {
        // A kind for which Create answers null ends the loop at once, and its queue stays empty.
        for (var i = 0; i < count && Create(kind) is { } effect; i++)
            data[(int)kind].Enqueue(effect);
    }

    static BaseEffect Create(EFFECT kind) => kind switch
    {
        EFFECT.FREEZE => new FreezeEffect(),
        EFFECT.WIND => new WindEffect(),
        EFFECT.BURN => new BurnEffect(),
        EFFECT.ZAP => new ZapEffect(),
        EFFECT.WOUND => new WoundEffect(),
        EFFECT.WEAKEN => new WeakenEffect(),
        EFFECT.POISON => new PoisonEffect(),
        _ => null,
    };
}
