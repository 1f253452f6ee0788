using System.Globalization;

namespace Torvane;

/// <summary>What an expert item is for, told by the shape of its picture.</summary>
public enum ExpertPlate { Strike, Guard, Weapon, Power, Company, Luck, Core }

/// <summary>A kind of expert item. Lists of figures have one for each rarity, or one for all.</summary>
public class ExpertItemInfo(ExpertItemId itemId, string itemName, ExpertPlate plate)
{
    const float Side = 160;

    static readonly string[] shapes = ["tri", "shield", "hex", "battery", "diamond", "disc", "oct"], palettes = [null, "rare", "epic", "mythic"];

    public ExpertItemId itemId = itemId;
    public string itemName = itemName;

    /// <summary>The key of its name; with "_does" that of what it does with its figures.</summary>
    public string itemNameLoc => $"ei_{itemId}".ToLowerInvariant();

    public Picture icon => PictureOf(ExpertItemRarity.Common);

    /// <summary>The boss of the campaign that carries it, from 1; 0 for those that are drawn.</summary>
    public int boss;

    /// <summary>The matrix board and everything else that draws items has it.</summary>
    public bool ready => boss == 0;

    /// <summary>At most once in a battle.</summary>
    public bool triggerOnce;

    /// <summary>What it gave ends when one of its conditions no longer holds.</summary>
    public bool revokeOnFailCond;

    /// <summary>The most waves that a chance by waves counts.</summary>
    public int waveMultMax = 10;

    /// <summary>What must hold for it to show as ready.</summary>
    public List<ExpertItem_ConditionInfo> applyConditions = [];

    /// <summary>The events that set it off, and what must hold then.</summary>
    public List<ExpertItem_ConditionInfo> conditions = [];
    public List<ExpertItem_EffectInfo> effects = [];

    // Seconds; above 0, cooldownMax makes the cooldown a draw between the two.
    public float[] cooldown = [], cooldownMax = [], duration = [], checkInterval = [];

    /// <summary>How often the effects are repeated, a cooldown apart; below 0 until the slot is switched off.</summary>
    public int[] loops = [];

    /// <summary>What the features that belong to the later items read.</summary>
    public float[] newValueExpert = [];

    public ExpertItem_ConditionInfo GetCondition(ExpertItem_ConditionId id) => conditions.Find(condition => condition.id == id);

    /// <summary>What it does, with the figures of a rarity.</summary>
    public string GetDescription(ExpertItemRarity rarity)
    {
        var figures = conditions.Select(condition => condition.values.StringValue(rarity)).Concat(effects.Select(effect => effect.values.StringValue(rarity)))
            .Append(Figure(newValueExpert)).Append(Figure(duration)).Append(Figure(cooldown)).Append(loops.Length > 1 ? $"{Tiered(loops, rarity)}" : "")
            .Where(static figure => figure != "").Select(static figure => figure.Replace(".", LocalizationManager.Numbers.NumberDecimalSeparator));
        return LocalizationManager.GetLocalizedValueWithDefault(itemNameLoc + "_does", "", [.. figures]);

        string Figure(float[] values) => Tiered(values, rarity) is not 0 and var value ? value.ToString(CultureInfo.InvariantCulture) : "";
    }

    /// <summary>Where its pieces come from; see <see cref="RewardText"/> for what stands in braces.</summary>
    public string Source => boss == 0 ? "{txt_item_of_matrix}" : $"{{txt_item_of_boss|{boss * LevelManager.BossEvery}}}";

    /// <summary>The pieces of the next rarity: those that the player has, and all that it takes. Nothing once it is mythical.</summary>
    public string Pieces => MatrixPieces.IsOwned(MatrixRank.EXPERT_ITEM, (int)itemId) ? ""
        : $"{MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, (int)itemId)}/{MatrixPieces.Needed(MatrixRank.EXPERT_ITEM, (int)itemId)}";

    /// <summary>In a cell, as the player has it.</summary>
    public void ShowIn(ItemCell cell)
    {
        var rarity = Inventory.GetTypeItemOwned(itemId);
        cell.icon.Picture = PictureOf((ExpertItemRarity)Math.Max(0, rarity));
        cell.Tier = TierOf(rarity);
    }

    /// <summary>Its sign on the plate of its family; the rarity shows in colour and notches.</summary>
    public Picture PictureOf(ExpertItemRarity rarity) => Atlas.Compose($"item {itemId} {rarity}", new(Side),
        new($"items/plate-{shapes[(int)plate]}", palettes[(int)rarity]), new($"items/{itemId}".ToLowerInvariant()), new($"items/rank{(int)rarity + 1}"));

    /// <summary>The frame of a rarity, and the plainest for what is not owned.</summary>
    public static Tier TierOf(int rarity) => rarity switch { 1 => Tier.Rare, 2 => Tier.Epic, 3 => Tier.Mythic, _ => Tier.Common };

    internal static T Tiered<T>(T[] values, ExpertItemRarity rarity) =>
        values.Length == 0 ? default : values[(int)rarity < values.Length ? (int)rarity : 0];
}
