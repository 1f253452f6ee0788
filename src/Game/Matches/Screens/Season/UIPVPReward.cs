/*
 * Lists the gifts of two reward tracks, Leagues and Cycle, in one set of rows. Show fills the
 * rows, jumps to the player's league and only then opens the page. A press on a gift comes back to
 * Claim, which refills the rows after a success, so that they and the tab signs show the new
 * state.
 */
namespace Torvane;

/// <summary>What each league gives: something once, and something small every 28 days of play.</summary>
public class UIPVPReward : SeasonPage<UIPVPReward>
{
    public Column rows;
    public ScrollView list;

    public static void Show()
    {
        Instance.Fill();
        PvPSeason.Jump(_instance.list, _instance.rows, PvPSeason.League);
        _instance.Open();
    }

    protected override Element Build()
    {
        var page = Page("tab_league_gifts", Text("title_league_gifts"), new CountdownPill(Text("title_day", $"{ItemManager.GetDayPVPSeason()}/28"), 190));
        page.Add(new Label(Text("txt_league_gifts_about"), 23, Ink.Ice, 680, 34).Pin(0.5f, 1).At(0, -176));
        page.Add(List(216, 0, out rows).Out(out list));
        return page;
    }

    void Fill()
    {
        PvPSeason.Write(rows, [PvPSeason.Leagues, PvPSeason.Cycle], "medal", Claim);
        page.foot.ShowSigns();
    }

    /// <summary>What cannot be claimed explains itself, if it is something to look forward to.</summary>
    void Claim(RewardTrack track, int step)
    {
        if (track.Claim(step, PvPSeason.Leagues, PvPSeason.Cycle))
        {
            Fill();
            return;
        }
        // Both answers can come from one press: the toast for a disabled step, then the item's
        // window when the step has exactly one gift and its family is not Other.
        if (track.GetState(step) == UIChest.State.Disable)
            ToastManager.Show(track.Steps[step].Closed?.Invoke() ?? Text("msg_earn_pvp_points"));
        if (track.Steps[step].Gifts is [{ Kind: var kind }] && RewardName.Of(kind).Family != RewardFamily.Other)
            UIItemInfo.Show(kind);
    }
}
