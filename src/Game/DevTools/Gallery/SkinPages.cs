namespace Torvane;

/// <summary>All that the ships can wear, side by side, as it moves.</summary>
static class SkinPages
{
    /// <summary>What a skin adds to its ship's weapon. Each fires with its fourth, its fifth and its best.</summary>
    [GalleryPage("Ships/Extra parts")]
    static SceneObject ExtraParts()
    {
        const int Level = 6;
        const float Seconds = 4;
        return FleetPages.InTurns("Extra parts", Seconds, ShipModel.All.Select(static model =>
        {
            var row = new SceneObject("Row");
            int[] skins = [4, 5, model.BestSkin];
            for (var i = 0; i < skins.Length; i++)
                row.Add(WeaponPages.Gun(model.Number, new((i - 1) * 2.3f, -3), Level, skins[i]));
            return row;
        }));
    }

    [GalleryPage("Ships/Costumes")]
    static SceneObject Costumes()
    {
        const int Across = 4;
        var page = new SceneObject("Costumes") { new StarBackground() };
        var names = new Canvas("Names");
        var place = 0;
        foreach (var look in CostumeLook.All)
            foreach (var ship in look.Ships.Where(ShipStage.HasLook))
            {
                Vector2 at = new((place % Across - (Across - 1) / 2f) * 1.75f, 4.5f - place / Across * 2.5f);
                page.Add(ShipPages.Stand(ship, 0, at, 1, false, (int)look.Costume));
                names.Add(new Label($"{look.Costume} {ship}", 16, Ink.Dim).At(at.X * 100, at.Y * 100 - 118));
                place++;
            }
        page.Add(names.Host);
        return page;
    }
}
