namespace Torvane;

/// <summary>Enemies that change places: two neighbours at a time, or a whole group at a signal.</summary>
public partial class EnemyFly
{
    const string SwapSignal = "SwappedEnemy";
    const float SwapSpeed = 1.1f;

    public bool swapping;
    public int lastIndexSwapped = -1;
    public int currentSwapp;

    public void StartSwapped()
    {
        const float FirstRest = 2;
        swapping = false;
        After(flight.nextSwad + FirstRest, Swapping);
    }

    public void Swapped()
    {
        swapping = false;
        After(flight.nextSwad, Swapping);
    }

    /// <summary>Looks for a partner in the same wave. The last one left gives up.</summary>
    public void Swapping()
    {
        const float Near = 1.5f, Far = 2;
        swapping = true;
        var wave = Transform.Parent;
        if (!Host.Active || wave is not { Count: > 1 })
            return;
        if (FindPartner(wave) is not { } partner)
        {
            Swapped();
            return;
        }
        Vector2 here = Transform.LocalPosition, there = partner.Transform.LocalPosition;
        var distance = Vector2.Distance(here, there);
        if (distance > Near)
            distance = Far;
        Keep(Transform.LocalJumpTo(there, 1, 1, distance / SwapSpeed).With(Ease.OutSine)).Then(Swapped);
        partner.OpSwapping(here, distance);
    }

    /// <summary>The partner's half.</summary>
    public void OpSwapping(Vector2 opLocal, float dist)
    {
        swapping = true;
        Keep(Transform.LocalJumpTo(opLocal, 1, 1, dist / SwapSpeed).With(Ease.OutSine)).Then(() => swapping = false);
    }

    /// <summary>On to the next place of its group.</summary>
    public void DoSwappEnemy()
    {
        const float Rest = 1;
        if (flight.totalPointSwapp < 1)
            return;
        if (GAMESTATE.listSwappEne.TryGetValue(flight.pathsPointSwap[currentSwapp], out var place))
            Keep(Transform.LocalMoveTo(new(place.X, place.Y), flight.durationSwap)).Then(() => After(Rest, DoSwappEnemy));
        currentSwapp = (currentSwapp + 1) % flight.totalPointSwapp;
    }

    /// <summary>
    /// Whoever is under way or roams would be met anywhere, even beside the ship or beyond the screen, and one that attacks comes back to its own
    /// place. Who cannot be hurt would cover those that protect him.
    /// </summary>
    bool IsAtRest => doneFly && !goesOwnWay && enemy.enableDamage && Host.Active
        && !flight.isSwapped && !swapping && !isAttacker && !moveAroudChar && !twnMove.Running;

    void JoinSwapGroup()
    {
        var here = Transform.LocalPosition;
        GAMESTATE.listSwappEne[flight.idSwapp] = new(here, 0);
        EventManager.AddListener(SwapSignal, DoSwappEnemy);
    }

    EnemyFly FindPartner(Transform wave)
    {
        for (var tries = wave.Count; tries > 0; tries--)
        {
            var index = Rand.Range(0, wave.Count);
            var other = wave[index].Host.Get<EnemyFly>();
            if (other == null || index == lastIndexSwapped || !other.IsAtRest)
                continue;
            lastIndexSwapped = index;
            return other;
        }
        return null;
    }
}
