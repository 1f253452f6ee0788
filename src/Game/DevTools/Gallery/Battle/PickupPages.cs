/*
 * Lays out pickups, shields and the crystal notice of a boss on gallery pages. For the pickups,
 * each labelled place holds a component that spawns one from its pool when the place begins, gives
 * it the wanted look and switches off what would move it. Shields are cut out of a freshly built
 * template and labelled the same way.
 */
namespace Torvane;

/// <summary>The gallery's pages on what a battle gives.</summary>
static class PickupPages
{
    [GalleryPage("Battle/Pickups")]
    static SceneObject Pickups()
    {
        var page = new SceneObject("Pickups") { new StarBackground() };
        (string Name, string Pool, int Kind)[] shown =
        [
            ("POWER", "Bonus", BonusController.BULLET_ITEM_INDEX), ("TWIN POWER", "Bonus", BonusController.TWIN_POWER),
            ("SUPER", "Bonus", BonusController.SUPER_ITEM_INDEX), ("SHIP 1", "Bonus", 0),
            ("SHIP 2", "Bonus", 1), ("SHIP 3", "Bonus", 2), ("SHIP 4", "Bonus", 3), ("SHIP 7", "Bonus", 6),
            ("COIN", "BonusGold", 0), ("STONE", "BonusEvolve", 0), ("STONE", "BonusEvolve", 4),
            ("QUEST", "BonusQuest", 0), ("EVENT STONE", "BonusEventStone", 0),
            ("LUCKY GOLD", "BonusLucky", 0), ("LUCKY LIFE", "BonusLucky", 3), ("LUCKY BOMB", "BonusLucky", 5),
            ("CHICKEN", "Bonus", BonusController.CHICKEN_ITEM_INDEX),
        ];
        // Four columns from x = -2.55 to 2.55, 1.7 apart, with rows 2.3 apart from y = 4 down. The
        // seventeenth entry, i = 16, starts a fifth row at (-2.55, -5.2).
        for (var i = 0; i < shown.Length; i++)
            page.Add(Labelled(shown[i].Name, new(i % 4 * 1.7f - 2.55f, 4 - i / 4 * 2.3f), new Shown { pool = shown[i].Pool, kind = shown[i].Kind }));
        return page;
    }

    [GalleryPage("Battle/Shields")]
    static SceneObject Shields()
    {
        var page = new SceneObject("Shields") { new StarBackground() };
        foreach (var (name, x) in new[] { ("Basic", -2.3f), ("Elemental", 0), ("LA", 2.3f) })
        {
            // Builds the whole template anew for each name and keeps only its shield, since each
            // copy shows a different child. The shield is detached first, so that it can be added
            // to its own place.
            var shield = Content.Load("Battle/Boosters").Build().Transform.Find("Shield").Host;
            shield.Transform.SetParent(null);
            shield.Transform.Find(name).Host.SetActive(true);
            shield.SetActive(true);
            page.Add(Labelled(name.ToUpperInvariant(), new(x, 0), null, shield));
        }
        return page;
    }

    /// <summary>A boss leaves his crystal, again and again.</summary>
    [GalleryPage("Battle/Crystal of a boss")]
    static SceneObject Crystal()
    {
        var notice = Content.Load("Battle/CrystalDrop").Build();
        var view = notice.Get<DropCrystalView>();
        view.Every(0.2f, 3, view.Show);
        return new SceneObject("Crystal") { new StarBackground(), notice };
    }

    static SceneObject Labelled(string name, Vector2 at, Component part, SceneObject child = null)
    {
        var label = new Label(name, 22, Color.Hex("#BFF3FF"));
        // The parent is scaled by 0.01, so the name stands 0.95 below the middle, or 1.3 below
        // when a child, here a shield, needs more room.
        label.Host.Transform.LocalPosition = new(0, child == null ? -95 : -130);
        var place = new SceneObject("Place", at: at) { new SceneObject("Name", scale: 0.01f) { label.Host } };
        if (part != null)
            place.Add(part);
        if (child != null)
            place.Add(child);
        return place;
    }

    /// <summary>A pickup that stays where it is.</summary>
    sealed class Shown : Component
    {
        public string pool;
        /// <summary>
        /// For a BonusController the type passed to SetType; for an evolve stone or a lucky box an
        /// index into its list of pictures, which must lie within that list. Other pickups ignore
        /// it.
        /// </summary>
        public int kind;

        protected override void OnBegin()
        {
            var pickup = PoolUtils.Spawn(pool, Transform.Position).Host;
            pickup.Transform.SetParent(Transform);
            // The type of the one component that Get returns picks the case. A pickup that matches
            // none keeps the look it was spawned with.
            switch (pickup.Get<Component>())
            {
                case BonusController bonus:
                    bonus.SetType(kind, false, -1);
                    bonus.On = false;
                    break;
                case ItemEvolveController stone:
                    stone.sprItem.Picture = stone.listSprEvolve[kind];
                    break;
                case ItemLuckyController box:
                    box.sprBonus.Picture = box.listSprLucky[kind];
                    box.sprTrans.LocalScale = new(box.scaleItem[kind]);
                    break;
            }
            // A pickup without this component is skipped. Otherwise both the homing and its body
            // are switched off, so that neither can carry the pickup from its place.
            if (pickup.Get<HomingPickup>() is { } homing)
            {
                homing.On = false;
                homing.rBody.On = false;
            }
        }
    }
}
