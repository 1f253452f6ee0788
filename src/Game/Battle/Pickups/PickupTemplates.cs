/*
 * Builds the scene object of each pickup, one method for each pool name in its Template attribute.
 * Falling, OfSurvival and Plain give the common frames, and Floating, Shine and Sparkles the parts
 * that these share. Renderers and labels that a controller changes later are made first as locals,
 * because the controller and the scene tree must hold the same object. Order stacks the layers:
 * glow at 3, frame at 4, picture at 5, text and sparkles at 6.
 */
namespace Torvane;

/// <summary>What enemies leave for the ship to collect. All of it is gold, and each kind has a shape of its own.</summary>
static class PickupTemplates
{
    /// <summary>How far the ship draws a pickup from, and how near it must come to one that it takes by touch.</summary>
    const float Pull = 1.5f, Touch = 0.5f;

    const int Ships = GameManager.ShipCount;

    /// <summary>
    /// Adds its colour to what lies behind, so that glows and sparkles brighten the picture instead
    /// of covering it.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };
    static readonly Color gold = Color.Hex("#FFB92E");

    /// <summary>What is in a box, by kind.</summary>
    static readonly string[] luckyIcons = ["gold", "powerup", "bolt", "heart", "shield", "bomb", "crystal", "chest", "chest", "drone", "card"];

    [Template("Pools/Bonus")]
    static SceneObject Bonus()
    {
        // Starts hidden; BonusController reaches it through shipRing.
        var ring = new SceneObject("Ring", active: false) { new SpriteRenderer("pickups/ring") { Order = 4 } };
        var picture = new SpriteRenderer { Order = 5 };
        var sign = new SpriteRenderer { Order = 6 };
        var bonus = new BonusController
        {
            render = picture, shipRing = ring, shipSign = sign, sprites = Kinds(), spritesTwinPower = [Atlas.Load("pickups/twin")],
        };
        return new SceneObject("Bonus", Layers.Pickup)
        {
            bonus,
            new CircleCollider(Touch),
            Shine(2),
            Floating(ring, new SceneObject("Picture") { picture }, new SceneObject("Sign", at: new(0.46f, -0.44f)) { sign }),
            Sparkles(),
        };
    }

    /// <summary>
    /// Does not use Falling, so a coin has no glow and no sparkles. The clip finds its target by
    /// the name Coin and takes the width from 0.75 to -0.75 and back, which mirrors the picture and
    /// looks like a turn. Its first and last widths match the coin's scale, so the loop has no
    /// jump.
    /// </summary>
    [Template("Pools/BonusGold")]
    static SceneObject Gold() => new("BonusGold", Layers.Pickup)
    {
        new ItemGoldDrop(),
        new Body(),
        new CircleCollider(Pull),
        new SceneObject("Coin", scale: 0.75f) { new SpriteRenderer("pickups/coin") { Order = 4 } },
        new Animator
        {
            new Clip("Spin", 0.7f, loop: true).Stretch("Coin", (0, 0.75f, 0.75f), (0.35f, -0.75f, 0.75f), (0.7f, 0.75f, 0.75f)).With(Ease.InOutSine),
        },
    };

    [Template("Pools/BonusEvolve")]
    static SceneObject Evolve()
    {
        var stone = new SpriteRenderer { Order = 5 };
        // Ship 1 lies at index 0, and ItemEvolveController reads the list at ship - 1.
        return Falling("BonusEvolve", new ItemEvolveController
        {
            sprItem = stone,
            listSprEvolve = [.. Enumerable.Range(1, Ships).Select(ship => Atlas.Load("pickups/stone", "ship" + ship))],
        }, new SceneObject("Stone") { stone });
    }

    [Template("Pools/BonusEventStone")]
    static SceneObject EventStone()
    {
        // The size is fixed here because the picture is a reward icon, set only when the stone is
        // enabled.
        var stone = new SpriteRenderer { Size = new(0.62f), Order = 5 };
        // The label is laid out in large units and its host scaled by 0.01, so 30 comes to 0.3 in
        // the field.
        var count = new Label("", 30) { Outline = 3, Order = 6 };
        return Falling("BonusEventStone", new ItemEventStone { picture = stone, count = count },
            new SceneObject("Ring") { new SpriteRenderer("pickups/ring") { Order = 4 } },
            new SceneObject("Stone") { stone }, new SceneObject("Count", at: new(0, -0.62f), scale: 0.01f) { count });
    }

    [Template("Pools/BonusQuest")]
    static SceneObject Quest()
    {
        var sign = new SpriteRenderer { Size = new(0.44f, 0.44f), Order = 5 };
        // The icons keep the order of WeekyQuestManager.Icons, from which the controller picks by
        // week, while the two events have pictures of their own.
        return Falling("BonusQuest", new ItemQuestController
        {
            sprQuest = sign,
            listSprQuest = [.. WeekyQuestManager.Icons.Select(Icon)],
            sprHalloween = Icon("gift"),
            sprItemMini = Icon("drone"),
        }, new SceneObject("Token") { new SpriteRenderer("pickups/quest") { Order = 4 } }, new SceneObject("Sign") { sign });
    }

    [Template("Pools/BonusLucky")]
    static SceneObject Lucky()
    {
        var prize = new SpriteRenderer { Order = 5 };
        // Kept in a local because the controller scales this object's transform to fit what was
        // rolled.
        var host = new SceneObject("Prize") { prize };
        // Both lists are made from luckyIcons and so have an entry for each of the kinds 0 to 10.
        // The chest stands there twice, for the normal and the epic one; dropping one would shift
        // the drone and the card.
        return Falling("BonusLucky", new ItemLuckyController
        {
            sprBonus = prize,
            sprTrans = host.Transform,
            listSprLucky = [.. luckyIcons.Select(Icon)],
            scaleItem = [.. luckyIcons.Select(_ => 0.85f)],
        }, new SceneObject("Capsule") { new SpriteRenderer("pickups/capsule") { Order = 4 } }, host);
    }

    [Template("Pools/BonusMini")]
    static SceneObject Mini()
    {
        var drone = new SpriteRenderer { Order = 5 };
        // Not a HomingPickup: it has no Body, and its collider is the small one for touch.
        return new("BonusMini", Layers.Pickup)
        {
            new BonusMiniController { sprBonusMini = drone },
            new CircleCollider(Touch),
            Shine(2),
            Floating(new SceneObject("Capsule", scale: 1.25f) { new SpriteRenderer("pickups/capsule") { Order = 4 } },
                new SceneObject("Drone", scale: 0.5f) { drone }),
        };
    }

    [Template("Pools/BonusEvent")]
    static SceneObject EventCoin()
    {
        var coin = new SpriteRenderer { Order = 5 };
        // Gets no collider, so no contact starts from it, unlike the other pickups here.
        return new("BonusEvent")
        {
            new BonusEvent { sprItem = coin, listItem = [Icon("candy"), Icon("lollipop"), Icon("corn")] },
            Shine(1.1f),
            Floating(new SceneObject("Coin", scale: 0.7f) { coin }),
        };
    }

    [Template("Pools/BonusDailyChalenge")]
    static SceneObject Challenge()
    {
        // The gold icon is only the first picture; the controller holds the renderer and can
        // change it.
        var sign = new SpriteRenderer("ui/icons/gold") { Order = 5 };
        return Falling("BonusDailyChalenge", new ItemDropRewarDailyChalenge { sign = sign }, new SceneObject("Sign", scale: 0.6f) { sign });
    }

    [Template("Pools/RaduvizoZHealth")]
    static SceneObject RunHealth() => OfRun("RaduvizoZHealth", ItemRaduvizoZLucky.RaduvizoZLucky.Health, "ui/icons/heart");

    [Template("Pools/RaduvizoZAtk")]
    static SceneObject RunAttack() => OfRun("RaduvizoZAtk", ItemRaduvizoZLucky.RaduvizoZLucky.AtkBuff, "ui/icons/powerup");

    [Template("Pools/RaduvizoZSkill")]
    static SceneObject RunCard() => OfRun("RaduvizoZSkill", ItemRaduvizoZLucky.RaduvizoZLucky.SkillPoint, "ui/icons/card");

    [Template("Pools/SurvivalItem")]
    static SceneObject SurvivalItem()
    {
        var amount = new Label("", 34) { Outline = 3, Order = 6 };
        var item = OfSurvival("SurvivalItem", picture => new SurvivalItemController { picture = picture, textMesh = amount, speed = 2.42f });
        // Added to the pickup itself and not to its floating look, so the number neither swings
        // nor pulses.
        item.Add(new SceneObject("Amount", at: new(0, -0.62f), scale: 0.01f) { amount });
        return item;
    }

    /// <summary>Nobody can take it yet.</summary>
    [Template("Pools/SurvivalRandomItem")]
    static SceneObject SurvivalHole() => OfSurvival("SurvivalRandomItem", static picture => new SurvivalRandomItemHole { picture = picture });

    [Template("Pools/BonusBomb")]
    static SceneObject Bomb() => Plain("BonusBomb", new BonusBomb(), "bomb");

    /// <summary>
    /// The same component as the bomb, told apart by its type.
    /// </summary>
    [Template("Pools/BonusGun10")]
    static SceneObject Gun10() => Plain("BonusGun10", new BonusBomb { type = 1 }, "ship");

    /// <summary>One picture for each kind of <see cref="BonusController"/>.</summary>
    static Picture[] Kinds()
    {
        // The place in this list is the kind, so the order must stay. Ships 1 to 10 take 0 to 9,
        // then come power at 10, super at 11 and twin at 12. Later ships follow from 13, so ship
        // 11 is at 13, and the chicken is last. The slices need at least ten ships.
        var ships = Enumerable.Range(1, Ships).Select(static ship => IconConfig.GetShipSkinSprite(ship, 0)).ToArray();
        Picture power = Atlas.Load("pickups/power"), super = Atlas.Load("pickups/super"), chicken = Atlas.Load("pickups/chicken");
        return [.. ships[..10], power, super, Atlas.Load("pickups/twin"), .. ships[10..], chicken];
    }

    static Picture Icon(string name) => Atlas.Load("ui/icons/" + name);

    /// <summary>
    /// HomingPickup looks up the Body when it wakes and moves by its velocity and gravity, so it
    /// cannot go without one. Contact with the ship starts the flight and does not take the pickup,
    /// which is why the collider has the wide radius: it sets how far the ship draws from.
    /// </summary>
    static SceneObject Falling(string name, HomingPickup pickup, params SceneObject[] parts) => new(name, Layers.Pickup)
    {
        pickup,
        new Body(),
        new CircleCollider(Pull),
        Shine(1.7f),
        Floating(parts),
        Sparkles(),
    };

    /// <summary>Its light tells how much it is worth.</summary>
    static SceneObject OfRun(string name, ItemRaduvizoZLucky.RaduvizoZLucky kind, string icon)
    {
        // All three lights start hidden, in the order cyan, purple, gold, and the controller gets
        // them in that order through particle.
        SceneObject[] lights = [.. new[] { Ink.Cyan, Ink.Purple, gold }.Select(static color =>
            new SceneObject("Light", active: false)
            {
                new SpriteRenderer("engine/glow") { Size = new(2.2f), Color = color.Fade(0.6f), Look = light, Order = 3 },
            })];
        var pickup = Falling(name, new ItemRaduvizoZLucky { uniLucky = kind, particle = lights },
            new SceneObject("Capsule") { new SpriteRenderer("pickups/capsule") { Order = 4 } },
            new SceneObject("Sign", scale: 0.8f) { new SpriteRenderer(icon) { Order = 5 } });
        // They hang on the pickup and not in its floating look, so they keep still while the
        // capsule sways.
        pickup.Add(lights);
        return pickup;
    }

    /// <summary>
    /// The component needs the renderer that is made here, so the caller passes a function and not
    /// a finished component.
    /// </summary>
    static SceneObject OfSurvival(string name, Func<SpriteRenderer, Component> make)
    {
        var picture = new SpriteRenderer { Order = 5 };
        return new(name, Layers.Pickup)
        {
            make(picture),
            new CircleCollider(Touch),
            Shine(2),
            Floating(new SceneObject("Capsule", scale: 1.25f) { new SpriteRenderer("pickups/capsule") { Order = 4 } }, new SceneObject("Picture") { picture }),
        };
    }

    /// <summary>
    /// For pickups whose sign stays the same: the component gets no hold of the renderer.
    /// </summary>
    static SceneObject Plain(string name, Component pickup, string icon) => new(name, Layers.Pickup)
    {
        pickup,
        new CircleCollider(Touch),
        Shine(1.7f),
        Floating(
            new SceneObject("Capsule") { new SpriteRenderer("pickups/capsule") { Order = 4 } },
            new SceneObject("Sign", scale: 0.8f) { new SpriteRenderer("ui/icons/" + icon) { Order = 5 } }),
    };

    /// <summary>
    /// Puts the parts under one animated child, so that swaying and pulsing leave the pickup's own
    /// transform, and with it the collider, alone.
    /// </summary>
    static SceneObject Floating(params SceneObject[] parts)
    {
        var look = new SceneObject("Look", scale: 0.8f)
        {
            new Animator
            {
                // Grows past its size to 0.92 and settles at 0.8, where Float begins, so the scale
                // does not jump between the clips. Float ends with the scale and angle it began
                // with, which keeps its loop smooth.
                new Clip("Appear", 0.25f).Scale("", (0, 0.2f), (0.17f, 0.92f), (0.25f, 0.8f)).Next("Float"),
                new Clip("Float", 1.4f, loop: true).Scale("", (0, 0.8f), (0.7f, 0.88f), (1.4f, 0.8f)).Turn("", (0, -5), (0.7f, 5), (1.4f, -5))
                    .With(Ease.InOutSine),
            },
        };
        foreach (var part in parts)
            look.Add(part);
        return look;
    }

    /// <summary>
    /// Lies at the lowest order of the parts, so the glow stays behind frame and picture.
    /// </summary>
    static SceneObject Shine(float size) => new("Shine")
    {
        new SpriteRenderer("engine/glow") { Size = new(size, size), Color = gold.Fade(0.5f), Look = light, Order = 3 },
    };

    static SceneObject Sparkles() => new("Sparkles")
    {
        new Particles("engine/flare")
        {
            // Seven a second, each living 0.35 to 0.7 seconds, leave about four in sight at once.
            // Each fades in over the first 0.3 of its life and out by its end, so none pops in or
            // out, and turns from white to gold on the way.
            Rate = 7, From = Emitter.Circle(0.4f), Lifetime = (0.35f, 0.7f), Speed = (0.1f, 0.4f),
            Size = (0.12f, 0.28f), Angle = (0, 90), Look = light, Order = 6,
            Colors = new Gradient { { 0, Color.White }, { 1, gold } }.Fade((0, 0), (0.3f, 1), (1, 0)),
        },
    };
}
