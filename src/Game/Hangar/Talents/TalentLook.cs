using static Torvane.SyncDataUtil;

namespace Torvane;

/// <summary>How a talent is shown: its picture and what happens to it, its name, and what each level brings.</summary>
/// <param name="Sign">It grows, shrinks, lasts longer, or comes more often.</param>
/// <param name="Effect">A text with a place for the value.</param>
/// <param name="Unit">A text for the value alone.</param>
sealed record TalentLook(string Icon, string Sign, string Name, string Effect, string Unit, float[] Values)
{
    const string Seconds = "txt_plus_seconds", Percent = "txt_plus_percent", Level = "txt_lv_x";

    static readonly TalentLook[] all =
    [
        new("bolt", "clock", "txt_talent_super_time", "msg_increase_super_time", Seconds, VALUE_TALENT_SUPER_TIME),
        new("shield", "clock", "txt_talent_shield_time", "card_msg_sheildTime", Seconds, VALUE_TALENT_SHIELD_TIME),
        new("bomb", "up", "txt_talent_bomb_damage", "card_msg_bombDamage", Percent, VALUE_TALENT_BOMB_DAMAGE),
        new("ship", "up", "txt_talent_ship_damage", "msg_increase_spaceship_damage", Percent, VALUE_TALENT_DAMAGE),
        new("skull", "down", "txt_talent_slow_down", "msg_slowdown_speed", Percent, VALUE_TALENT_SLOW_ENEMY),
        new("shot", "down", "txt_talent_bullet_slow", "msg_slowdown_bullet_speed", Percent, VALUE_TALENT_SLOW_BULLET),
        new("gear", "plus", "txt_talent_quest_item", "card_msg_quest_drop", Percent, VALUE_TALENT_QUEST_ITEM),
        new("twin", "plus", "txt_talent_lucky_ship", "card_msg_lucky_ship", Percent, VALUE_TALENT_LUCKY_SHIP),
        new("drone", "clock", "txt_talent_drone_time", "card_msg_drone_time", Seconds, VALUE_TALENT_DRONE_TIME),
        new("drone", "up", "txt_talent_drone_damage", "txt_increase_drone_damage", Percent, VALUE_TALENT_DRONE_DAMAGE),
        new("evolve", "clock", "txt_talent_evolve_time", "txt_decrease_time_evolve", Seconds, VALUE_TALENT_EVOLVE_TIME),
        new("stone", "plus", "txt_talent_stone_drop", "card_msg_stone_drop", Percent, VALUE_TALENT_STONE_RATE),
        new("powerup", "up", "txt_talent_power_up", "msg_start_with_spaceship_power", Level, [.. VALUE_TALENT_POWER_UP.Select(static level => (float)level)]),
    ];

    public static TalentLook Of(TalentID talent) => all[(int)talent];

    /// <summary>A talent shines more with every third level; the power-up has only four.</summary>
    public static Tier TierOf(TalentID talent, int level) =>
        (talent == TalentID.POWER_UP ? level * 3 : level) switch
        {
            0 => Tier.Common,
            <= 3 => Tier.Rare,
            <= 6 => Tier.Epic,
            <= 9 => Tier.Legend,
            < Talents.Top => Tier.Mythic,
            _ => Tier.Immortal,
        };

    /// <summary>Picture and sign in one, for a reward.</summary>
    public Picture Picture => Atlas.Compose($"talent {Icon} {Sign}", new(64), Part(Torvane.Icon.PathOf(Icon), -3, 58),
        Part("ui/round", 19, 26) with { Palette = MarkPalette }, Part(Torvane.Icon.PathOf(Sign), 19, 16));

    string MarkPalette => Sign switch { "down" => "purple", "up" => "gold", "plus" => "green", _ => null };

    /// <summary>The sign, for a corner of the picture. None is green with an arrow, which tells that something can be improved.</summary>
    public Image Mark(float size) => new Image("ui/round", size, size, palette: MarkPalette) { new Icon(Sign, size * 0.6f).At(0, 1) };

    /// <summary>What a level gives, as "+6%"; a line where it gives nothing yet.</summary>
    public string Worth(int level) => level > 0 ? Text(Unit, Write(level)) : "–";

    /// <summary>A whole sentence about it. Before the first level it tells what that will bring.</summary>
    public string Tell(int level) => Text(Effect, Write(Math.Max(1, level)));

    static PicturePart Part(string path, float at, float size) => new(path, null, new(at), size / Atlas.Find(path).Size.Y);

    string Write(int level) => Decimal(Values[level - 1]);
}
