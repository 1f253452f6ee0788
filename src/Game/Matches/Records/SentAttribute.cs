using System.Reflection;

namespace Torvane;

/// <summary>A part of a player's record that travels, under this key. A record with a number outside the bounds is void.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
sealed class SentAttribute(string key) : Attribute
{
    public string Key => key;

    /// <summary>Without it the record is void.</summary>
    public bool Required { get; init; }

    /// <summary>It is read where an older program sends it, and no longer written.</summary>
    public bool OnlyRead { get; init; }

    public int Least { get; init; } = int.MinValue;

    public int Most { get; init; } = int.MaxValue;
}

/// <summary>A travelling member: how to read and write it.</summary>
sealed class SentMember(SentAttribute mark, MemberInfo member)
{
    public static readonly SentMember[] All =
    [
        .. from member in typeof(PvPPlayerData).GetMembers(BindingFlags.Instance | BindingFlags.Public)
           let mark = member.GetCustomAttribute<SentAttribute>()
           where mark != null
           select new SentMember(mark, member),
    ];

    readonly Type type = (member as FieldInfo)?.FieldType ?? ((PropertyInfo)member).PropertyType;

    public SentAttribute Mark => mark;

    public object Get(PvPPlayerData from) => member is FieldInfo field ? field.GetValue(from) : ((PropertyInfo)member).GetValue(from);

    public void Set(PvPPlayerData to, object value)
    {
        if (member is FieldInfo field)
            field.SetValue(to, value);
        else
            ((PropertyInfo)member).SetValue(to, value);
    }

    public bool Takes(object value) => value.GetType() == type && value switch
    {
        int number => number >= mark.Least && number <= mark.Most,
        float number => float.IsFinite(number),
        double number => double.IsFinite(number),
        string text => text.Length <= LongestText,
        Array array => array.Length <= LongestArray,
        _ => true,
    };

    const int LongestText = 4096, LongestArray = 64;
}
