namespace Torvane.Tests;

/// <summary>
/// What the player has of each kind of reward, the first time and when it comes again, what it is called, and where it is to be had. What counts each time has its
/// amount written there.
/// The file in Grants has a line for each. See <see cref="Kept"/>.
/// </summary>
public sealed class GrantTests
{
    const string Folder = "Grants";
    const int One = 1, Some = 2500;

    [Theory, InlineData("kinds")]
    public void Each_kind_of_reward_brings_what_it_did(string file)
    {
        using var game = new TestGame();
        GalleryGuide.StandStill();
        ItemManager.LoadDataSprites();
        List<string> found = [];
        foreach (var kind in Enum.GetValues<TypeRewardAll>().Where(RewardAllManager.CanGrant))
        {
            Assert.Equal("", RewardLook.CountOf(kind, 0)); // unlocked, not counted
            var source = RewardName.Of(kind).Family == RewardFamily.Ship ? TransactionSource.NewbieEvent : TransactionSource.Event;
            if (BrisaEventManager.counted.Contains(kind))
                Give(); // the first one opens its board
            var (name, first, again) = (RewardText.Of(kind)?.Name, Give(), Give());
            var isCounted = again == first;
            found.Add($"{kind}, \"{(name == null ? "" : RewardText.Write(name))}\"{(isCounted ? $" {RewardLook.CountOf(kind, Some)}" : "")}: {first}{(isCounted || again == "" ? "" : $", then {again}")}"
                + (Source.Tell(kind) is { Length: > 0 } places ? $" · {places.Replace("\n", " / ")}" : ""));

            string Give() => Ledger.Of(() => RewardAllManager.UpdateRewardData(kind, One, "1f", source, DetailSource.Event));
        }
        Kept.Check(Folder, file, found);
    }
}
