namespace Torvane;

/// <summary>People or their letters, one below the other. A row is put together when it comes into sight.</summary>
public sealed class PersonList : RecycledList
{
    PersonList() { }

    public PersonList(float height, Func<int, PersonRow> rowOf)
        : base(PersonRow.Width, height, PersonRow.High, static () => new Sheet("Row").Host, (row, index) => Show(row, rowOf(index))) { }

    static void Show(SceneObject row, PersonRow person)
    {
        while (row.Transform.Count > 0)
            row.Transform[0].Host.DestroyNow();
        row.Add(person);
    }
}
