namespace Engine;

/// <summary>Who can do what, on this node and around it.</summary>
public sealed partial class Node
{
    private readonly record struct Answer(int Question, object? Found);

    /// <summary>An enemy hears so many questions in his life, some of them late in a battle.</summary>
    private const int UsualAnswers = 12;

    private static int lastQuestion;

    /// <summary>Contacts ask thousands of times a second, so answers are kept until the components change.</summary>
    private Answer[] answers = [];
    private int answerCount;

    private static class Question<T>
    {
        public static readonly int Number = Interlocked.Increment(ref lastQuestion);
        public static readonly List<T> Found = [];
    }

    /// <summary>The first component of a class or interface on this very node.</summary>
    public T? Get<T>() where T : class
    {
        var question = Question<T>.Number;
        for (var i = 0; i < answerCount; i++)
        {
            if (answers[i].Question == question)
                return System.Runtime.CompilerServices.Unsafe.As<T?>(answers[i].Found);
        }
        T? found = null;
        foreach (var component in Components)
        {
            if (component is T wanted && !component.IsGone)
            {
                found = wanted;
                break;
            }
        }
        return Keep(question, found);
    }

    /// <summary>All components of a class or interface on this very node, kept like single answers: for contacts.</summary>
    internal T[] AllOf<T>() where T : class
    {
        var question = Question<T[]>.Number;
        for (var i = 0; i < answerCount; i++)
        {
            if (answers[i].Question == question)
                return System.Runtime.CompilerServices.Unsafe.As<T[]>(answers[i].Found!);
        }
        var found = Question<T>.Found;
        GetAll(found);
        var all = found.ToArray();
        found.Clear(); // or it would keep them, and their level
        return Keep(question, all);
    }

    /// <summary>For content that cannot do without: says what is missing where.</summary>
    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"{this} needs a {typeof(T).Name}, and has none.");

    public void GetAll<T>(List<T> into) where T : class
    {
        foreach (var component in Components)
        {
            if (component is T wanted && !component.IsGone)
                into.Add(wanted);
        }
    }

    /// <summary>On this node or the nearest parent that has one.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (node.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>On this node or the first one below, depth first.</summary>
    public T? GetBelow<T>(bool alsoInactive = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Children.AsSpan())
        {
            if ((alsoInactive || child.isOn) && child.GetBelow<T>(alsoInactive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>On this node and all below, parents first.</summary>
    public List<T> GetAllBelow<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        GetAllBelow(found, alsoInactive);
        return found;
    }

    public void GetAllBelow<T>(List<T> into, bool alsoInactive = false) where T : class
    {
        GetAll(into);
        foreach (var child in Children.AsSpan())
        {
            if (alsoInactive || child.isOn)
                child.GetAllBelow(into, alsoInactive);
        }
    }

    /// <summary>By a path of names, "Body/Muzzle".</summary>
    public Node? Find(string path)
    {
        var node = this;
        foreach (var name in path.Split('/'))
        {
            Node? next = null;
            foreach (var child in node.Children.AsSpan())
            {
                if (child.Name == name)
                {
                    next = child;
                    break;
                }
            }
            if (next is null)
                return null;
            node = next;
        }
        return node;
    }

    private T Keep<T>(int question, T found)
    {
        if (answerCount == answers.Length)
            Array.Resize(ref answers, Math.Max(UsualAnswers, answerCount * 2));
        answers[answerCount++] = new Answer(question, found);
        return found;
    }

    internal void ForgetAnswers()
    {
        Array.Clear(answers, 0, answerCount);
        answerCount = 0;
    }

    internal void ChildrenChanged() => OwnRect?.ContentChanged();
}
