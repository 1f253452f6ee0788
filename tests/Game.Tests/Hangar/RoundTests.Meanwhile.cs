namespace Torvane.Tests;

public sealed partial class RoundTests
{
    const int Looks = 3;

    /// <summary>As if he had entered only then. The others have no way to the shop.</summary>
    [Theory, MemberData(nameof(Pages))]
    public void What_is_bought_in_the_shop_can_be_spent_at_once(string page)
    {
        if (page is "Ranks")
            return;
        StandStill();
        Furnish();
        WKEncryptedData.SetInt("FirstPlayCard", 1);
        List<string> late = [];
        for (var look = 0; look < Looks; look++)
        {
            foreach (var purse in money)
                DecodeData.Set(purse, 0);
            Look();
            game.InShop(FillPurses);
            ClearToast();
            game.Run(0.2);
            var seen = InAnyOrder;
            Look();
            if (InAnyOrder is var now && now != seen)
                late.Add($"{New(now, seen)} instead of {New(seen, now)}");

            void Look()
            {
                Enter(page);
                var things = pages[page].Things().ToArray();
                Choose(page, things[look * (things.Length - 1) / (Looks - 1)].Choose);
            }
        }
        Assert.True(late.Count == 0, string.Join('\n', late));
    }
}
