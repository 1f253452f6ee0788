/*
 * Shows the screens of the roguelite mode outside a run. The pages for one tab or popup go through
 * Page, which settles the current season before its delegate makes the sheet. Popup pages call
 * Show first and then return a sheet titled "Nothing" to stand behind it. The cards page builds
 * the gameplay screen instead and leaves the dealing of skills to Opening, which acts once the
 * page has begun.
 */
namespace Torvane;

static class RunPages
{
    /// <summary>The firing range of the roguelite mode.</summary>
    [GalleryPage("RaduvizoZ/Range")]
    static SceneObject Range() => ArmRange.Build();

    [GalleryPage("RaduvizoZ/Ship")]
    static SceneObject Ship() => Page(static () => new UIRaduvizoZUpgrade());

    [GalleryPage("RaduvizoZ/Talents")]
    static SceneObject Talents() => Page(static () => new UIRaduvizoZTalent());

    /// <summary>Three cards for a ship that has some skills already.</summary>
    [GalleryPage("RaduvizoZ/Cards")]
    static SceneObject Cards()
    {
        // SpreadThunder is owned twice and also offered, so one card is for a skill the ship has
        // and two are for skills it lacks.
        string[] owned = ["SpreadThunder", "SpreadThunder", "TwinPiercer", "IceSpears", "ElectricBallProtection"], cards =
        [
            "FireSpirit", "SpreadThunder", "RangeRecipe",
        ];
        var page = new SceneObject("Page") { new StarBackground() };
        var screen = UIRaduvizoZGameplay.Build();
        page.Add(screen);
        page.Add(new Opening
        {
            open = () =>
        {
            RaduvizoZCallSkill.Mount(page.Transform).SetActive(true);
            var skills = RaduvizoZCallSkill.instance;
            // Active and passive skills share one lookup by Arm, so two skills with the same Arm
            // would throw here, as would a name above that no skill bears.
            var all = skills.activeSkills.Concat(skills.passiveSkills).ToDictionary(static skill => skill.Arm);
            foreach (var arm in owned)
                skills.AddSkill(all[arm]);
            screen.InChildren<UIRaduvizoZGameplay>().SetCards([.. cards.Select(arm => all[arm])]);
        }
        });
        return page;
    }

    sealed class Opening : Component
    {
        public Action open;

        protected override void OnBegin() => open();
    }

    [GalleryPage("RaduvizoZ/More of it")]
    static SceneObject Resources()
    {
        UIWatchAds.Show();
        return Page(static () => new Sheet("Nothing"));
    }

    [GalleryPage("RaduvizoZ/What it means")]
    static SceneObject Figures()
    {
        UIRunEffects.Show();
        return Page(static () => new Sheet("Nothing"));
    }

    [GalleryPage("RaduvizoZ/New talent")]
    static SceneObject NewTalent()
    {
        UIRunTalent.Show(RaduvizoZTalent.Instance.TalentData[4][RaduvizoZTalent.Mid]);
        return Page(static () => new Sheet("Nothing"));
    }

    [GalleryPage("RaduvizoZ/Gift of the map")]
    static SceneObject Gift()
    {
        UIRunGift.Show(RaduvizoZManager.Instance.chapterData[2].rewards[3]);
        return Page(static () => new Sheet("Nothing"));
    }

    /// <summary>
    /// Takes a delegate and not a finished sheet, so that the sheet's constructor runs after the
    /// season check.
    /// </summary>
    static SceneObject Page(Func<Sheet> tab)
    {
        RaduvizoZManager.CheckingCurrentSeason();
        return new Canvas("Page") { new PageBackground("green-space"), tab() }.Host;
    }
}
