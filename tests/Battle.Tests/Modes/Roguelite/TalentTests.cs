/*
 * Buys the talents of the tree one after another through the talent page and keeps a written
 * record of what happened, which Kept.Check compares with the file "talents" in Runs. Learn does
 * the work for one talent: Pointed tries two purses, the page unlocks the talent, and Figures
 * taken before and after show what the ship gained. Purse, tree and ship are shared by the whole
 * walk, so a line depends on the talents learnt before it. At the end the game restarts and the
 * same figures must come back from what was saved.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Each talent, in the order in which the tree grows: who points at it, what it says and costs, and what the ship has of it. See <see cref="Kept"/>.</summary>
public class TalentTests
{
    /// <summary>
    /// Indexed by the Side of a talent, so the order here must follow the numbers of the sides.
    /// </summary>
    static readonly string[] sides = ["right", "left", "trunk"];

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    static RaduvizoZTalent Tree => RaduvizoZTalent.Instance;

    [Fact]
    public void Each_talent_is_pointed_at_once_it_can_be_paid_and_gives_what_it_says()
    {
        using var game = new TestGame();
        RaduvizoZManager.CheckingCurrentSeason();
        Mode.OpenTab = UIRaduvizoZ.TAB_INDEX.TALENT;
        game.Load("RaduvizoZHome");
        game.Run(1);
        var page = (UIRaduvizoZTalent)UIRaduvizoZ.instance.Tabs[2];
        List<string> found = [];
        foreach (var row in Tree.TalentData)
            for (var side = RaduvizoZTalent.Mid; side >= RaduvizoZTalent.Right; side--)
                if (row[side] is { } talent && !Tree.GetTalentActiveState(row.ID, side))
                    Learn(talent);
        Kept.Check("Runs", "talents", found);
        // Taken after the last purchase. The season check and ReinvokeSpecial must run after the
        // restart and before the second reading, as the ship is read only then.
        var before = Figures();
        game.Restart();
        RaduvizoZManager.CheckingCurrentSeason();
        Tree.ReinvokeSpecial();
        Assert.Equal(before, Figures());

        // The poorer purse is tried first, because the second call leaves exactly the price in
        // hand and OnUnlock then pays with it.
        void Learn(RaduvizoZTalentSO talent)
        {
            var price = Tree.PriceOf(talent);
            var poor = Pointed(price - 1);
            var rich = Pointed(price);
            page.OnSelect(page.talents.Find(shown => shown.talentSO == talent));
            found.Add($"{talent.Row} {sides[talent.Side]}: {page.detailName.Text} · {page.detailEffect.Text.Replace('\n', ' ')} · {PageText.Of(page.unlockBtn)}");
            var before = Figures();
            var paid = Ledger.Of(page.OnUnlock);
            var after = Figures();
            // Signs is asked again here, with the purse already emptied by the purchase. Of the
            // figures only those that changed are written, in the form "life 100 > 120".
            found.Add($"    with {price - 1}: {poor}; with {price}: {rich}; then {Signs()} · {paid} · {string.Join(", ", after.Where(one => before[one.Key] != one.Value).Select(one => $"{one.Key} {before[one.Key]} > {one.Value}"))}");
            // A special talent opens something over the page, which has to be read and closed
            // before the next talent can be selected.
            if (!talent.isSpecial)
                return;
            game.Run(0.5);
            found.Add($"    {(UIRunTalent.hasInstance ? PageText.Now() : PageText.Of(page.weapon.Get<Sheet>()))}");
            if (talent.NewWeapon == RaduvizoZ.CONSTANTS.WEAPON_NAME.NONE)
                game.PressBack();
            else
                Mount(talent.NewWeapon);
            game.Run(0.5);
        }

        void Mount(RaduvizoZ.CONSTANTS.WEAPON_NAME weapon)
        {
            game.Press(page.weapon.EquipButton.button);
            game.Run(0.5);
            page.weapon.Show(weapon);
            game.Run(0.5);
            found.Add($"    then {PageText.Of(page.weapon.EquipButton.button)}: {Ship.Weapon}, attack {Ship.TotalATK:0.#}, hit {Ship.TotalHIT:0.#}");
            game.PressBack();
        }

        // The setters take a difference: with 80 in hand and a purse of 50 they get -30. Coins and
        // sapphires are set alike, so the currency of the price does not matter. Leaving the tab
        // and coming back precedes the reading of the signs.
        string Pointed(int purse)
        {
            Mode.SetXCoin(purse - Mode.XCoin, TransactionSource.None, "");
            Mode.SetXSapphire(purse - Mode.XSapphire, TransactionSource.None, "");
            UIRaduvizoZ.instance.CurrentTab = UIRaduvizoZ.TAB_INDEX.MAP;
            UIRaduvizoZ.instance.CurrentTab = UIRaduvizoZ.TAB_INDEX.TALENT;
            return $"{Signs()}{(Mode.IsCanUpgradeTalent() ? "" : " (no sign)")}";
        }

        string Signs() => string.Join(", ", page.talents.Where(static shown => shown.notify.Count != 0)
            .Select(static shown => $"{shown.talentSO.Row} {sides[shown.talentSO.Side]}").DefaultIfEmpty("none"));
    }

    /// <summary>
    /// Learn looks up the keys of the later reading in the earlier one, so both must have the same
    /// keys; a closed weapon is therefore listed as "shut" and not left out. Weapons count from 1
    /// here, but GetWeaponUnlock counts from 0.
    /// </summary>
    static Dictionary<string, string> Figures()
    {
        Dictionary<string, string> figures = new()
        {
            ["attack"] = $"{Ship.ShipATK + Ship.TalentATKBonus:0.#}", ["hit"] = $"{Ship.TalentHITBonus:0.#}", ["evading"] = $"{Ship.TotalEvade:0.#}",
            ["life"] = $"{Ship.MaxHp}", ["parts"] = $"{ShipTransformController.PictureOf(Mode.GetShipClass()).Count()}", ["gifts"] = string.Join(' ', Ship.TalentSkills), ["class"] = $"{Mode.GetShipClass()}",
            ["arms"] = string.Join(' ', Ship.TalentActiveSkill.Select(static number => RaduvizoZTalentSO.activeSkills[number])),
        };
        for (var weapon = 1; weapon <= Mode.WeaponDatas.Count; weapon++)
            figures[$"{(RaduvizoZ.CONSTANTS.WEAPON_NAME)weapon}"] = Mode.GetWeaponUnlock(weapon - 1)
                ? $"{Mode.GetWeaponLevel(weapon)} ({string.Join(' ', Enumerable.Range(0, 4).Select(figure => $"{Mode.GetWeaponStats(weapon, figure):0.##}"))})" : "shut";
        return figures;
    }
}
