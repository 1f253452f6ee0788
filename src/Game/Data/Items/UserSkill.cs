namespace Torvane;

/// <summary>How well the player does, by his tries before a first win.</summary>
public enum UserSkill
{
    EXPERT_2 = 1, EXPERT_1, NORMAL, NOVICE_1, NOVICE_2,
}
