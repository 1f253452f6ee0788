namespace Torvane;

/// <summary>Gifts along a total. Each is claimed once. Where the total can fall, <see cref="Keep"/> comes before.</summary>
/// <param name="key">Where the store keeps the claims, before the number of the gift.</param>
public sealed class RewardTrack(UpdateProfileMessageId message, Func<string> key, Func<int> total, Func<bool> isOpen, params RewardTrack.Step[] steps)
{
    const int Claimed = 1, Kept = 2; // what the store says of a gift

    /// <param name="Need">Of the total.</param>
    public readonly record struct Step(int Need, params PackItem[] Gifts)
    {
        /// <summary>What else it wants, told to the player; null once he has it.</summary>
        public Func<string> Closed { get; init; }
    }

    /// <summary>Where the gifts come from.</summary>
    public TransactionSource Source { get; init; } = TransactionSource.NewbieEvent;

    public DetailSource Detail { get; init; } = DetailSource.NewbieEvent;

    /// <summary>What the gifts of a step become as they are claimed: chance picks some, and an event adds to them.</summary>
    public Func<int, PackItem[], IEnumerable<PackItem>> Draw { get; init; } = static (_, gifts) => gifts;

    /// <summary>The number of the first gift in the store.</summary>
    public int First { get; init; }

    public Step[] Steps => steps;

    public int Total => total();

    /// <summary>Its gifts can be claimed. Some tracks must be bought first.</summary>
    public bool IsOpen => isOpen();

    public int Waiting => IsOpen ? Enumerable.Range(0, steps.Length).Count(step => GetState(step) == UIChest.State.Close) : 0;

    public UIChest.State GetState(int step) => Mark(step) == Claimed ? UIChest.State.Open
        : IsReached(step) && steps[step].Closed?.Invoke() == null ? UIChest.State.Close : UIChest.State.Disable;

    public bool IsReached(int step) => Mark(step) != 0 || Total >= steps[step].Need;

    /// <summary>The player is far enough, and something else still keeps the gift closed.</summary>
    public bool IsEarly(int step) => GetState(step) == UIChest.State.Disable && IsReached(step);

    /// <summary>What waits by now stays so, though the total may fall.</summary>
    public void Keep()
    {
        for (var step = 0; step < steps.Length; step++)
            if (GetState(step) == UIChest.State.Close)
                DecodeData.Set(key() + (First + step), Kept);
    }

    int Mark(int step) => DecodeData.Get(key() + (First + step));

    /// <summary>For developers: nothing has been claimed.</summary>
    public void Reset()
    {
        for (var step = 0; step < steps.Length; step++)
            DecodeData.Set(key() + (First + step), 0);
    }

    /// <summary>Gives this gift, and all that wait on the tracks that are shown with it. False where it cannot be claimed.</summary>
    public bool Claim(int step, params RewardTrack[] shown) =>
        IsOpen && GetState(step) == UIChest.State.Close && Present.Show([Take(step), .. shown.SelectMany(static track => track.TakeAll())]);

    /// <summary>Gives all gifts that wait, and shows them with what else is in the present.</summary>
    public void GiveRest(Present present)
    {
        foreach (var gift in TakeAll().SelectMany(static taken => taken.Items))
            present.Note(gift.Kind, gift.Amount);
    }

    IEnumerable<Present> TakeAll() => IsOpen ? Enumerable.Range(0, steps.Length).Where(step => GetState(step) == UIChest.State.Close).Select(Take) : [];

    Present Take(int step)
    {
        DecodeData.Set(key() + (First + step), Claimed);
        var present = new Present(Source, Detail);
        present.Give(Draw(step, steps[step].Gifts));
        UpdateProfileBehaviour.OnClaimTrack(message, First + step, present.Token);
        return present;
    }
}
