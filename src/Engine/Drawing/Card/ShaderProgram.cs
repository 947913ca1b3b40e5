using System.Runtime.InteropServices;
using System.Text;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A compiled pair of shaders. Its values are found once, by name.</summary>
internal sealed class ShaderProgram : IDisposable
{
    private readonly GL gl;
    private readonly uint id;
    private readonly Dictionary<string, int> places = [];

    /// <summary>Files of the folder Shaders by their short names; of each kind several are put together in order.</summary>
    public ShaderProgram(GL gl, string[] vertex, string[] fragment, params string[] switches)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        var parts = (Compile(ShaderType.VertexShader, vertex, switches), Compile(ShaderType.FragmentShader, fragment, switches));
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"The shaders {vertex[^1]} and {fragment[^1]} do not fit together: {gl.GetProgramInfoLog(id)}");
        gl.DeleteShader(parts.Item1);
        gl.DeleteShader(parts.Item2);
        var scene = gl.GetUniformBlockIndex(id, "Scene");
        if (scene != uint.MaxValue)
            gl.UniformBlockBinding(id, scene, 0);
        gl.UseProgram(id);
        foreach (var unit in Enum.GetValues<Unit>())
            Set(char.ToLowerInvariant(unit.ToString()[0]) + unit.ToString()[1..], (int)unit);
    }

    public ShaderProgram Use()
    {
        gl.UseProgram(id);
        return this;
    }

    public ShaderProgram Set(string name, int value)
    {
        gl.Uniform1(Place(name), value);
        return this;
    }

    public ShaderProgram Set(string name, float value)
    {
        gl.Uniform1(Place(name), value);
        return this;
    }

    public ShaderProgram Set(string name, Vector2 value)
    {
        gl.Uniform2(Place(name), value.X, value.Y);
        return this;
    }

    public ShaderProgram Set(string name, Vector4 value)
    {
        gl.Uniform4(Place(name), value.X, value.Y, value.Z, value.W);
        return this;
    }

    public ShaderProgram Set(string name, ReadOnlySpan<Vector4> values)
    {
        gl.Uniform4(Place(name), MemoryMarshal.Cast<Vector4, float>(values));
        return this;
    }

    public void Dispose() => gl.DeleteProgram(id);

    private int Place(string name)
    {
        if (!places.TryGetValue(name, out var place))
            places[name] = place = gl.GetUniformLocation(id, name);
        return place;
    }

    private uint Compile(ShaderType type, string[] files, string[] switches)
    {
        var source = new StringBuilder("#version 330 core\n");
        foreach (var name in switches)
            source.Append("#define ").Append(name).Append('\n');
        source.Append(Read("scene"));
        foreach (var file in files)
            source.Append(Read(file));
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source.ToString());
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"The shader {files[^1]} does not compile: {gl.GetShaderInfoLog(shader)}");
        gl.AttachShader(id, shader);
        return shader;
    }

    private static string Read(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream($"{file}.glsl")
            ?? throw new InvalidOperationException($"There is no shader {file}.glsl.");
        return new StreamReader(stream).ReadToEnd();
    }
}
