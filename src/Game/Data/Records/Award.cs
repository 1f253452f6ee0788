namespace Torvane;

/// <summary>An award package: its title and three sets, each the JSON text of its record.</summary>
public class Award
{
    public string Tit, Set1, Set2, Set3;

    public Award() { }

    public Award(string title, string set1, string set2, string set3) => (Tit, Set1, Set2, Set3) = (title, set1, set2, set3);
}
